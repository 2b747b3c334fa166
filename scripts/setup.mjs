import { execFileSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, readFileSync, readdirSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

const root = dirname(dirname(fileURLToPath(import.meta.url)));
const isWindows = process.platform === "win32";

/** Ends the command with a sentence about what is missing. */
function giveUp(reason) {
  console.error(reason);
  process.exit(1);
}

function run(program, args, options = {}) {
  return execFileSync(program, args, {
    cwd: root,
    stdio: "inherit",
    shell: isWindows,
    ...options,
  });
}

/** This check comes first: what fails in an old Node complains about something else. */
function checkNode() {
  const { engines } = JSON.parse(readFileSync(join(root, "package.json"), "utf8"));
  const wanted = engines.node.replace(">=", "");
  const [needed, here] = [wanted, process.versions.node].map((version) =>
    version.split(".").map(Number),
  );
  const place = needed.findIndex((part, index) => part !== here[index]);
  if (place === -1 || here[place] > needed[place]) return;
  giveUp(`Node ${wanted} or newer is needed; this is ${process.versions.node}.`);
}

/** Packages are installed again only when the lock file or a patch has changed. */
function installPackages() {
  const patches = join(root, "native/patches");
  const hash = createHash("sha256").update(readFileSync(join(root, "package-lock.json")));
  for (const name of readdirSync(patches).sort()) {
    hash.update(name).update(readFileSync(join(patches, name)));
  }
  const wanted = hash.digest("hex");
  const stamp = join(root, "node_modules", ".installed");
  if (existsSync(stamp) && readFileSync(stamp, "utf8") === wanted) return;
  console.log("Installing packages …");
  try {
    const options = ["--no-audit", "--no-fund", "--loglevel=silent", "--json"];
    run("npm", ["ci", ...options], { stdio: ["ignore", "pipe", "inherit"] });
  } catch ({ stdout, message }) {
    giveUp(`The packages can't be installed: ${causeOf(stdout) || message}`);
  }
  writeFileSync(stamp, wanted);
}

/** What npm says of its failure, or whatever a patch that doesn't fit has said before it. */
function causeOf(answer) {
  try {
    return JSON.parse(answer).error.summary;
  } catch {
    return answer?.toString();
  }
}

function buildContent() {
  try {
    run("npm", ["run", "--silent", "content"]);
  } catch {
    // The script has said why.
    process.exit(1);
  }
}

/** The browser tests need Chromium, and fonts for all the languages on screen. */
async function installBrowser() {
  const { canLaunchBrowser } = await import("./browser.mjs");
  const hasAptAsRoot = existsSync("/usr/bin/apt-get") && process.getuid?.() === 0;
  const missing = ["chromium", "fonts-noto-cjk", "fonts-thai-tlwg"].filter(
    (name) => !existsSync(`/usr/share/doc/${name}`),
  );
  if (hasAptAsRoot && missing.length > 0) {
    console.log(`Installing ${missing.join(", ")} …`);
    const quiet = { stdio: ["ignore", "ignore", "inherit"] };
    const env = { ...process.env, DEBIAN_FRONTEND: "noninteractive" };
    try {
      run("apt-get", ["update", "-qq"], quiet);
      run("apt-get", ["install", "-y", "-qq", ...missing], { ...quiet, env });
    } catch {
      giveUp(`${missing.join(", ")} can't be installed: apt-get has said why.`);
    }
  }
  if (await canLaunchBrowser()) return;
  giveUp("The browser tests need Chromium, Chrome or Edge: install one of them.");
}

export async function setUp({ withBrowser = false } = {}) {
  checkNode();
  installPackages();
  buildContent();
  if (withBrowser) await installBrowser();
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  await setUp({ withBrowser: process.argv.includes("--browser") });
}
