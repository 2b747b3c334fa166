import type { Page } from "@playwright/test";
import { framesText, median, openApp, pressToSight, print, scrollThrough } from "./tools";
import type { Bench } from "./tools";

/** The page that every start ends on, and the way from it to the catalogue. */
export async function measureHome(bench: Bench) {
  const page = await openApp(bench);
  await page.getByRole("heading", { name: "最新上架" }).waitFor();
  const frames = await scrollThrough(page, '[aria-label="單字學習"]');
  print("The whole home page scrolled past, frames dropped", framesText(frames));

  const times: number[] = [];
  for (let round = 0; round < 5; round++) {
    times.push(await overviewTime(page));
    await page.goBack();
    await page.getByRole("heading", { name: "商品總覽" }).waitFor({ state: "hidden" });
  }
  print("From a 更多 to the first products", `${median(times).toFixed(0)} ms`);
  await page.context().close();
}

/** A book that stands among the catalogue's first, and not on the home page. */
const firstProducts = '[aria-label="泰語單字輕鬆開口"]';

async function overviewTime(page: Page): Promise<number> {
  const more = page.getByRole("button", { name: "更多" }).first();
  await more.evaluate((button) => button.setAttribute("data-more", ""));
  return pressToSight(page, "[data-more]", firstProducts);
}
