/*
 * Fills the catalogue with numbered books and times the search for one of them and the list of
 * favourites. The catalogue that the app downloads is replaced before it opens. Typing comes
 * first, then 300 books are marked, and the favourites are opened six times, with the first
 * opening kept apart from the others.
 */
import type { Page } from "@playwright/test";
import { changedContent } from "../../e2e/support";
import { median, openApp, pressToSight, print } from "./tools";
import type { Bench } from "./tools";

/** Adds "第 0000 本", "第 0001 本" and so on to the catalogue. */
export const manyBooks = (count: number) => `
  WITH RECURSIVE numbers (n) AS (SELECT 0 UNION ALL SELECT n + 1 FROM numbers WHERE n < ${count - 1})
  INSERT INTO books (code, area, visible, slogan, author, image_url, html_content, voice, video)
  SELECT printf('B%04d', n), 'word', 1, printf('第 %04d 本', n), '', '',
    (SELECT html_content FROM books WHERE code = 'WEN01'), 0, 0 FROM numbers;`;

/** Search and favourites, in a catalogue of 5,000 books. */
export async function measureFindAgain(bench: Bench) {
  // The added books run from 0000 to 4999, so a number of four digits fits just one of them.
  const body = changedContent(manyBooks(5000));
  const page = await openApp(bench, {
    prepare: (opened) =>
      opened.route("**/storage/db/App.zip", (route) => route.fulfill({ body })),
  });
  await page.getByRole("button", { name: "搜尋書籍" }).first().click();

  const typing: number[] = [];
  for (const digit of [1, 2, 3, 4, 5]) typing.push(await typingTime(page, digit));
  print("From the last letter typed to the books", `${median(typing).toFixed(0)} ms`);

  await markBooks(page, 300);
  await page.getByRole("button", { name: "取消" }).click();
  const first = await favoritesTime(page);
  const again: number[] = [];
  while (again.length < 5) again.push(await favoritesTime(page));
  print(
    "From 我的最愛 to the first of 300 books, at first and later",
    `${first.toFixed(0)} ms, ${median(again).toFixed(0)} ms`,
  );
  await page.context().close();
}

/** Milliseconds from the third digit of a number to the first book that has it. */
async function typingTime(page: Page, digit: number): Promise<number> {
  // Each call goes back to two digits and waits for their result, so one letter is missing when
  // the clock starts.
  await page.getByRole("textbox").fill("第 12");
  await page.getByRole("button", { name: "第 1200 本" }).waitFor();
  return page.evaluate(async (number) => {
    const field = document.querySelector("input");
    const begin = performance.now();
    field?.focus();
    // The text is four characters long, the space included, so the caret stands at its end.
    field?.setSelectionRange(4, 4);
    // This raises an input event as typing does, which setting the field's value by script would
    // not. With 3 the field reads "第 123", and the book awaited is 1230.
    document.execCommand("insertText", false, String(number));
    const sight = `[aria-label="第 12${number}0 本"]`;
    do await new Promise(requestAnimationFrame);
    while (!document.querySelector(sight));
    return performance.now() - begin;
  }, digit);
}

/** Presses the hearts of as many results, from the top down. */
async function markBooks(page: Page, count: number) {
  // The numbers 0000 to 0999 begin this way, more than enough for 300 hearts.
  await page.getByRole("textbox").fill("第 0");
  await page.getByRole("button", { name: "第 0", exact: true }).click();
  await page.getByRole("checkbox").first().waitFor();
  await page.evaluate(async (wanted) => {
    // Books are remembered by their test id, because a heart may be met again after scrolling and
    // a second press would take the mark off.
    const pressed = new Set<string>();
    while (pressed.size < wanted) {
      const hearts = document.querySelectorAll<HTMLElement>('[role="checkbox"]');
      for (const heart of hearts) {
        const book = heart.closest("[data-testid]")?.getAttribute("data-testid");
        if (!book || pressed.has(book) || pressed.size === wanted) continue;
        pressed.add(book);
        heart.click();
      }
      // Bringing the last heart into view lets the list go on, and the pause gives it time to draw
      // more.
      hearts[hearts.length - 1].scrollIntoView();
      await new Promise((done) => setTimeout(done, 50));
    }
  }, count);
}

async function favoritesTime(page: Page): Promise<number> {
  // The hearts are left out of the first selector, so that only the way to the favourites is
  // pressed.
  const time = await pressToSight(
    page,
    '[aria-label="我的最愛"]:not([role="checkbox"])',
    '[aria-label^="第 0"]',
  );
  // Back at the start page, the next call finds the list closed again.
  await page.getByRole("button", { name: "首頁" }).click();
  return time;
}
