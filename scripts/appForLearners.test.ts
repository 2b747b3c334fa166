import { spawnSync } from "node:child_process";

const origin = { EXPO_PUBLIC_SERVER_ORIGIN: "https://service.example" };
const token = { EXPO_PUBLIC_API_BEARER_TOKEN: "token" };

test.each<
  [command: string, settings: Partial<NodeJS.ProcessEnv>, missing: string | null]
>([
  ["export:embed", {}, "EXPO_PUBLIC_SERVER_ORIGIN"],
  ["export:embed", origin, "EXPO_PUBLIC_API_BEARER_TOKEN"],
  ["run:ios", {}, "EXPO_PUBLIC_SERVER_ORIGIN"],
  ["export:embed", { ...origin, ...token }, null],
  ["export", {}, null],
  ["run:ios", { NODE_ENV: "development" }, null],
])("expo %s with %j misses %s", (command, settings, missing) => {
  const { status, stderr } = spawnSync(process.execPath, ["metro.config.js", command], {
    encoding: "utf8",
    env: { PATH: process.env.PATH, NODE_ENV: "production", ...settings },
  });

  expect(status).toBe(missing ? 1 : 0);
  if (missing) expect(stderr).toContain(`Error: ${missing} is missing`);
});
