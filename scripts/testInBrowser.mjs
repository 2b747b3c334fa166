import { execFileSync } from "node:child_process";
import { createServer } from "node:net";

/**
 * Builds the app for the browser and runs the browser tests. What follows goes to Playwright;
 * `--built` takes the builds as they are.
 */
const args = process.argv.slice(2);

/** The browser app as learners get it, and the same with the page that shows the shared parts. */
const builds = [
  { folder: "dist/web", env: {} },
  { folder: "dist/gallery", env: { EXPO_PUBLIC_GALLERY: "1" } },
];

function run(program, programArgs, env, output = "inherit") {
  execFileSync("npx", [program, ...programArgs], {
    stdio: ["ignore", output, "inherit"],
    shell: process.platform === "win32",
    env: { ...process.env, ...env },
  });
}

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

if (!args.includes("--built")) {
  for (const { folder, env } of builds) {
    run("expo", ["export", "--platform", "web", "--output-dir", folder], env, "ignore");
  }
}
const ports = await freePorts(3);
try {
  run("playwright", ["test", ...args.filter((arg) => arg !== "--built")], {
    KOTONAMI_TEST_PORTS: ports.join(),
  });
} catch {
  process.exit(1);
}
