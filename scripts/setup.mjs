import { execFileSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

const root = dirname(dirname(fileURLToPath(import.meta.url)));
const isWindows = process.platform === "win32";

function run(program, args, options = {}) {
  execFileSync(program, args, {
    cwd: root,
    stdio: "inherit",
    shell: isWindows,
    ...options,
  });
}

/** Packages are installed again only when the lock file has changed. */
function installPackages() {
  const wanted = createHash("sha256")
    .update(readFileSync(join(root, "package-lock.json")))
    .digest("hex");
  const stamp = join(root, "node_modules", ".installed");
  if (existsSync(stamp) && readFileSync(stamp, "utf8") === wanted) return;
  console.log("Installing packages …");
  run("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"]);
  writeFileSync(stamp, wanted);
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
    run("apt-get", ["update", "-qq"], quiet);
    run("apt-get", ["install", "-y", "-qq", ...missing], { ...quiet, env });
  }
  if (await canLaunchBrowser()) return;
  console.error("The browser tests need Chromium, Chrome or Edge: install one of them.");
  process.exit(1);
}

export async function setUp({ withBrowser = false } = {}) {
  installPackages();
  run("npm", ["run", "--silent", "content"]);
  if (withBrowser) await installBrowser();
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  await setUp({ withBrowser: process.argv.includes("--browser") });
}
