import { spawn } from "node:child_process";
import { setUp } from "./setup.mjs";

const appAddress = "http://localhost:8081";

await setUp();

const children = [
  start("--import", "tsx", "service/main.ts"),
  start("node_modules/expo/bin/cli", "start", "--web", "--port", "8081"),
];

/** When one of them ends, the other has nothing left to do. */
function start(...args) {
  const child = spawn(process.execPath, args, {
    stdio: ["ignore", "inherit", "inherit"],
    env: { ...process.env, BROWSER: "none" },
  });
  child.on("exit", (code) => stop(code ?? 0));
  return child;
}

function stop(code) {
  for (const child of children) child.kill();
  process.exit(code);
}
process.on("SIGINT", () => stop(0));
process.on("SIGTERM", () => stop(0));

/** Asks once for all that a learner can open, so that the app is built before anyone does. */
async function warmUp() {
  for (;;) {
    try {
      const page = await textAt("/");
      const script = /<script[^>]+src="([^"]+)"/.exec(page)?.[1];
      const later = /"(\/src\/[^"]+[.]bundle[?][^"]+)"/g;
      const app = script ? await textAt(script.replaceAll("&amp;", "&")) : "";
      for (const [, part] of app.matchAll(later)) await textAt(part);
      return;
    } catch {
      await new Promise((later) => setTimeout(later, 300));
    }
  }
}

const textAt = async (path) => (await fetch(new URL(path, appAddress))).text();

await warmUp();
console.log(`\n  言波 Kotonami is ready: open ${appAddress}\n`);
