import { execFileSync } from "node:child_process";
import { createServer } from "node:net";
import { buildForBrowser } from "./builds.mjs";

/**
 * Builds the app for the browser and runs the browser tests. All arguments go on to Playwright but
 * `--built`, which takes the builds as they are.
 */
const args = process.argv.slice(2);

async function freePorts(count) {
  const servers = [...Array(count)].map(() => createServer());
  const ports = await Promise.all(
    servers.map(
      (server) =>
        new Promise((found) => {
          server.listen(0, "127.0.0.1", () => found(server.address().port));
        }),
    ),
  );
  for (const server of servers) server.close();
  return ports;
}

if (!args.includes("--built")) buildForBrowser();
const ports = await freePorts(3);
try {
  execFileSync(
    "npx",
    ["playwright", "test", ...args.filter((arg) => arg !== "--built")],
    {
      stdio: ["ignore", "inherit", "inherit"],
      shell: process.platform === "win32",
      env: { ...process.env, KOTONAMI_TEST_PORTS: ports.join() },
    },
  );
} catch {
  process.exit(1);
}
