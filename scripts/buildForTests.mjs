import { execFileSync } from "node:child_process";

/** The browser app as learners get it, and the same with the page that shows the shared parts. */
const builds = [
  { folder: "dist/web", env: {} },
  { folder: "dist/gallery", env: { EXPO_PUBLIC_GALLERY: "1" } },
];

for (const { folder, env } of builds) {
  execFileSync("npx", ["expo", "export", "--platform", "web", "--output-dir", folder], {
    stdio: ["ignore", "ignore", "inherit"],
    shell: process.platform === "win32",
    env: { ...process.env, ...env },
  });
}
