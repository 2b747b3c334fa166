import type { Page } from "@playwright/test";
import {
  beginFrameCount,
  endFrameCount,
  framesText,
  median,
  pressToSight,
  print,
} from "./tools";
import type { Bench } from "./tools";
import { openLargeBook } from "./wordList";

/** The exam and the cards of a level with 100 words and 500 questions. */
export async function measureWordStudy(bench: Bench) {
  const page = await openLargeBook(bench);
  await page.getByText("需複習 100 個單字").click();
  await page.getByRole("checkbox").first().waitFor();

  const times: number[] = [];
  for (let round = 0; round < 5; round++) times.push(await examTime(page));
  print("An exam's first question, on screen after", `${median(times).toFixed(0)} ms`);
  print("Ten cards swiped away, frames dropped", framesText(await swipeCards(page)));
  await page.context().close();
}

/** Milliseconds from the press on the start button to the first question. */
async function examTime(page: Page): Promise<number> {
  await page.getByRole("button", { name: "測驗", exact: true }).click();
  await page.getByRole("button", { name: "開始測驗" }).waitFor();
  await page.waitForTimeout(400);
  const time = await pressToSight(
    page,
    '[role="dialog"] [role="button"]:last-child',
    '[role="progressbar"][aria-valuemax="20"]',
  );
  await page.getByRole("button", { name: "返回" }).last().click();
  await page.getByRole("alertdialog").getByRole("button", { name: "確定" }).click();
  await page.getByRole("button", { name: "離開" }).click();
  await page.getByRole("checkbox").first().waitFor();
  return time;
}

async function swipeCards(page: Page) {
  const heart = page.getByRole("checkbox").nth(1);
  // A page that has just come to the front takes no presses yet.
  await heart.click({ trial: true });
  const row = await heart.boundingBox();
  await drag(page, (row?.y ?? 0) + 20, -150);
  await page.getByText("單字卡").filter({ visible: true }).first().click();
  await page.getByRole("button", { name: "意思對" }).waitFor();
  await page.waitForTimeout(500);

  await beginFrameCount(page);
  for (let card = 0; card < 10; card++) {
    await drag(page, 350, 170);
    // A card that comes back takes the longest.
    await page.waitForTimeout(1700);
  }
  return endFrameCount(page);
}

async function drag(page: Page, y: number, distance: number) {
  await page.mouse.move(195, y);
  await page.mouse.down();
  await page.mouse.move(195 + distance, y, { steps: 12 });
  await page.waitForTimeout(100);
  await page.mouse.up();
}
