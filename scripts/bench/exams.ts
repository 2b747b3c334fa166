/*
 * Opens the exam area, chooses a book, and times the way back to its rounds and the ticking of its
 * parts. The book has to be chosen first, since the repeated visits expect its rounds at once.
 */
import { median, openApp, pressToSight, print } from "./tools";
import type { Bench } from "./tools";

const menuButton = (name: string) => `[role="button"][aria-label="${name}"]`;
const rounds = '[role="radio"][aria-label="第二回"]';

/** How the exam area answers once a book is chosen. */
export async function measureExams(bench: Bench) {
  const page = await openApp(bench);
  await page.getByRole("button", { name: "模擬測驗" }).first().click();
  await page.getByRole("button", { name: "開始測驗" }).click();
  await page.getByRole("button", { name: "點我選擇測驗" }).click();
  await page.getByRole("button", { name: "多益模擬試題" }).click();
  await page.locator(rounds).waitFor();

  const times: number[] = [];
  for (let turn = 0; turn < 9; turn += 1) {
    // Each visit starts from another page, whose text is awaited so that the rounds seen before
    // can't end the timing early.
    await page.getByRole("button", { name: "最新上架" }).click();
    await page.getByText("每日一題").waitFor();
    times.push(await pressToSight(page, menuButton("開始測驗"), rounds));
  }
  print("exam area: 開始測驗 to a book's rounds", `${Math.round(median(times))} ms`);

  const ticks: number[] = [];
  // Each part is pressed once only, as a second press on a ticked box would clear it.
  for (let part = 1; part <= 7; part += 1) {
    const box = `[role="checkbox"][aria-label="Part ${part}"]`;
    ticks.push(await pressToSight(page, box, `${box}[aria-checked="true"]`));
  }
  print("exam area: a part to its tick", `${Math.round(median(ticks))} ms`);
  await page.context().close();
}
