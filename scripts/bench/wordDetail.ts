import { installWordBook, median, openApp, print } from "./tools";
import type { Bench } from "./tools";

/** The pages of 食べる and 飲む: Japanese verbs with all their forms. */
export async function measureWordDetail(bench: Bench) {
  const page = await openApp(bench, { member: "42" });
  await installWordBook(page, "WJA01");
  await page.getByText("上次學習時間").click();

  const plus = page.getByRole("button", { name: "+", exact: true }).first();
  const shift = await plus.evaluate(shiftAfterPicture);
  print("A word's page shifts after its first picture by", shift.toFixed(3));

  const next = page.getByRole("button", { name: "下一個單字" });
  const times: number[] = [];
  for (let round = 0; round < 10; round++) {
    times.push(await next.evaluate(timeToWord, "飲む"));
    await page.getByRole("button", { name: "上一個單字" }).evaluate(timeToWord, "食べる");
  }
  print("The next word, on screen after", `${median(times).toFixed(0)} ms`);
  await page.context().close();
}

/** The browser's own score: 0 when nothing moves, 1 when the whole screen moves by its height. */
async function shiftAfterPicture(plus: Element): Promise<number> {
  (plus as HTMLElement).click();
  do await new Promise(requestAnimationFrame);
  while (!document.body.textContent?.includes("下一個單字"));
  const picture = performance.now();
  let score = 0;
  new PerformanceObserver((shifts) => {
    for (const shift of shifts.getEntries() as LayoutShift[]) {
      if (shift.startTime > picture) score += shift.value;
    }
  }).observe({ type: "layout-shift", buffered: true });
  await new Promise((done) => setTimeout(done, 2000));
  return score;
}

/** Milliseconds from the press on a button to the first frame that shows a word as its title. */
async function timeToWord(button: Element, word: string): Promise<number> {
  const isShown = () =>
    [...document.querySelectorAll('[role="heading"], h1')].some(
      (title) => title.textContent?.endsWith(word) && title.checkVisibility(),
    );
  const begin = performance.now();
  (button as HTMLElement).click();
  do await new Promise(requestAnimationFrame);
  while (!isShown());
  return performance.now() - begin;
}

/** Not yet among the types of the page. */
type LayoutShift = PerformanceEntry & { value: number };
