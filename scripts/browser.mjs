import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

/** The first of these programs found on PATH. */
function onPath(names) {
  const folders = (process.env.PATH ?? "").split(delimiter);
  return names
    .flatMap((name) => folders.map((folder) => join(folder, name)))
    .find((file) => {
      try {
        accessSync(file, constants.X_OK);
        return true;
      } catch {
        return false;
      }
    });
}

/** How Playwright starts a browser here: a Chromium on PATH, else an installed Chrome or Edge. */
export function browserToLaunch() {
  const executablePath =
    process.env.CHROMIUM_PATH ?? onPath(["chromium", "chromium-browser"]);
  if (executablePath) return { executablePath };
  return { channel: process.platform === "win32" ? "msedge" : "chrome" };
}

export async function canLaunchBrowser() {
  const { chromium } = await import("@playwright/test");
  try {
    const browser = await chromium.launch({
      ...browserToLaunch(),
      args: ["--no-sandbox"],
    });
    await browser.close();
    return true;
  } catch {
    return false;
  }
}
