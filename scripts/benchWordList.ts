import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";

/** Makes one level of 500 words out of the last five of the large book. */
export function joinLevels(page: Page) {
  const script = "storage/books/json/WBULK5000/main_book_WBULK5000_words_1000.sql";
  const words = readFileSync(`service/build/${script}`, "utf8");
  const body = words.replace(/^\('(4[6-9]|50)', '第 \d+ 級'/gm, "('46', '第 46 級'");
  return page.route(`**/${script}`, (route) =>
    route.fulfill({ body, headers: { "access-control-allow-origin": "*" } }),
  );
}

const firstHeart = '[aria-label^="我的最愛 "]';

async function openLevel(page: Page, name: string) {
  await page.getByRole("button", { name, exact: true }).click();
  await page.getByText("上次學習時間").click();
  await page.locator(firstHeart).first().waitFor();
}

export const openLongLevel = (page: Page) => openLevel(page, "第 46 級");

/** Scrolls the open list from end to end in five seconds. */
export const scrollThrough = (page: Page) =>
  page.evaluate(async (heart) => {
    let list = document.querySelector(heart)?.parentElement;
    while (list && getComputedStyle(list).overflowY !== "auto") list = list.parentElement;
    if (!list) throw new Error("no list");

    const way = list.scrollHeight - list.clientHeight;
    const begin = await new Promise(requestAnimationFrame);
    let [last, drawn, dropped] = [begin, 0, 0];
    while (last - begin < 5000) {
      list.scrollTop = (way * (last - begin)) / 5000;
      const now = await new Promise(requestAnimationFrame);
      drawn += 1;
      dropped += Math.max(Math.round(((now - last) * 60) / 1000) - 1, 0);
      last = now;
    }
    return { drawn, dropped };
  }, firstHeart);

/** Milliseconds from a tap on a heart to the frame that shows it lit. */
export const heartTime = (page: Page) =>
  page.evaluate(async (selector) => {
    const heart = document.querySelector<HTMLElement>(
      `${selector}[aria-checked="false"]`,
    );
    const begin = performance.now();
    heart?.click();
    do await new Promise(requestAnimationFrame);
    while (heart?.getAttribute("aria-checked") !== "true");
    return performance.now() - begin;
  }, firstHeart);

/** Opens ten levels in turn. Megabytes in use after the last, more than after the second. */
export async function memoryGrowth(page: Page): Promise<number> {
  const inUse: number[] = [];
  for (let level = 2; level <= 11; level++) {
    await openLevel(page, `第 ${level} 級`);
    await page.goBack();
    await page.getByText("上次學習時間").waitFor();
    inUse.push(await memoryInUse(page));
  }
  return inUse[9] - inUse[1];
}

async function memoryInUse(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send("HeapProfiler.collectGarbage");
  const { usedSize } = await session.send("Runtime.getHeapUsage");
  await session.detach();
  return usedSize / 1024 / 1024;
}
