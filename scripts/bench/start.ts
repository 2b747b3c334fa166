import { readdirSync, statSync } from "node:fs";
import { join } from "node:path";
import type { Page } from "@playwright/test";
import { compilerHelper, median, print } from "./tools";
import type { Bench } from "./tools";

/** Runs in the page: notes the first frame that shows the home area. Playwright would look twice a second. */
export function noteHome() {
  const look = (now: number) => {
    const button = document.querySelector('[aria-label="單字學習"]');
    if (button?.checkVisibility()) window.homeAt = now;
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

/** Milliseconds from the start of the page to the first picture of the home area. */
export async function startTime(page: Page): Promise<number> {
  await page.waitForFunction(() => window.homeAt);
  return page.evaluate(() => window.homeAt);
}

export async function measureStart({ browser, appOrigin }: Bench) {
  const first: number[] = [];
  const second: number[] = [];
  for (let round = 0; round < 5; round++) {
    const context = await browser.newContext({ locale: "zh-TW" });
    await context.addInitScript(compilerHelper);
    await context.addInitScript(noteHome);
    const page = await context.newPage();
    await page.goto(appOrigin);
    first.push(await startTime(page));
    await page.reload();
    second.push(await startTime(page));
    await context.close();
  }
  print("Start to home area, new profile", `${median(first).toFixed(0)} ms`);
  print("Start to home area, second start", `${median(second).toFixed(0)} ms`);

  const scripts = "dist/web/_expo/static/js/web";
  // A small script that loads later is called "index-…" as well.
  const sizes = readdirSync(scripts)
    .filter((name) => /^index-.*[.]js$/.test(name))
    .map((name) => statSync(join(scripts, name)).size);
  print("First script", `${(Math.max(...sizes) / 1024 / 1024).toFixed(2)} MB`);
}

declare global {
  interface Window {
    homeAt: number;
  }
}
