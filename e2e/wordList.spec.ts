import { expect, test } from "@playwright/test";
import type { Locator, Page } from "@playwright/test";
import {
  listen,
  openWordList,
  queryDatabase,
  spoken,
  startAsMember,
  tapNotification,
} from "./support";

const button = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true });
const heart = (page: Page, word: string) =>
  page.getByRole("checkbox", { name: `我的最愛 ${word}`, exact: true });
/** The part of a row that speaks. Its name begins with what the row shows. */
const row = (page: Page, text: string) =>
  page.getByRole("button", { name: new RegExp(`^${text} `) });

test.beforeEach(async ({ page }) => {
  await listen(page);
  await startAsMember(page);
  await openWordList(page, "WEN01");
});

/** Draws a row sideways, rests, and lets go. */
async function swipe(page: Page, target: Locator, distance: number) {
  const box = await target.boundingBox();
  if (!box) throw new Error("the row is out of sight");
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + distance, y, { steps: 10 });
  await page.waitForTimeout(150);
  await page.mouse.up();
}

test("each tap speaks the word and shows the next side of it, unless it is muted", async ({
  page,
}) => {
  for (const [shown, next] of [
    ["kitchen", "kitchen  廚房"],
    ["kitchen  廚房", "廚房"],
    ["廚房", "kitchen"],
  ]) {
    const before = await spoken(page);
    await page.getByText(shown, { exact: true }).click();
    await expect(page.getByText(next, { exact: true })).toBeVisible();
    await expect.poll(() => spoken(page)).toHaveLength(before.length + 1);
  }

  await page.getByRole("switch", { name: "靜音" }).click();
  await page.goBack();
  await page.getByRole("button", { name: "出門旅行" }).click();
  await page.getByText("上次學習時間").click();
  await row(page, "passport").click();
  await expect(page.getByText("passport  護照", { exact: true })).toBeVisible();
  await expect(page.getByRole("switch", { name: "靜音" })).toBeChecked();
  expect(await spoken(page)).toHaveLength(3);
});

test("a side button opens when half of it shows, and the next press only shuts it", async ({
  page,
}) => {
  const kitchen = row(page, "kitchen");
  for (const [name, direction] of [
    ["分析", 1],
    ["單字卡", -1],
  ] as const) {
    const side = button(page, name).nth(1);
    const width = await side.evaluate((element) => (element as HTMLElement).offsetWidth);
    const expectShown = (shown: number) =>
      expect.poll(async () => (await side.boundingBox())?.width).toBeCloseTo(shown, 0);
    const half = Math.ceil(width / 2) + 10;

    await swipe(page, kitchen, (half - 1) * direction);
    await expectShown(0);
    await swipe(page, kitchen, half * direction);
    await expectShown(width);

    await heart(page, "blanket").click();
    await expectShown(0);
    await expect(heart(page, "blanket")).not.toBeChecked();
  }
  await expect(kitchen).toHaveText(/^kitchen(?! )/);

  const analysis = button(page, "分析").nth(1);
  await swipe(page, kitchen, 100);
  await analysis.click();
  await button(page, "關閉").click();
  await expect(button(page, "關閉")).toBeHidden();
  expect((await analysis.boundingBox())?.width).toBe(0);
});

test("hearts are stored with their words, and mark the book once", async ({ page }) => {
  await heart(page, "kitchen").click();
  await heart(page, "blanket").click();
  await expect(heart(page, "blanket")).toBeChecked();

  const stored = (sql: string) => queryDatabase(page, "user_42.db", sql);
  await expect
    .poll(() => stored("SELECT isLike FROM words_record"))
    .toEqual([{ isLike: 1 }, { isLike: 1 }]);
  expect(await stored("SELECT book_code, type FROM books_favorite")).toEqual([
    { book_code: "WEN01", type: "word" },
  ]);
});

test("a sorted list keeps its order and its place while a word's page is open", async ({
  page,
}) => {
  const places = () =>
    page
      .getByRole("checkbox")
      .evaluateAll((hearts) =>
        hearts.map((each) => each.getAttribute("aria-label")?.split(" ")[1] ?? ""),
      );
  await button(page, "排序 預設").click();
  await page.getByRole("radio", { name: "隨機" }).click();
  await button(page, "確認").click();
  await expect(button(page, "排序 隨機")).toBeVisible();
  const shuffled = (await places()).slice(0, 8);

  await button(page, "+").nth(3).click();
  await expect(page.getByRole("heading", { name: shuffled[3] })).toBeVisible();
  await page.goBack();
  await expect(button(page, "排序 隨機")).toBeVisible();
  expect((await places()).slice(0, 8)).toEqual(shuffled);
  await expect
    .poll(() => queryDatabase(page, "user_42.db", "SELECT isView FROM words_record"))
    .toEqual([{ isView: 1 }]);
});

test("the list speaks by itself, and the word that speaks comes into view", async ({
  page,
}) => {
  const last = page.getByRole("checkbox").last();
  await expect(last).not.toBeInViewport();
  await button(page, "上一個").click();
  await expect.poll(() => spoken(page)).toHaveLength(1);
  await expect(heart(page, "comfortable")).toBeInViewport();
  await button(page, "暫停").click();
});

test("the word exam needs a kind of questions", async ({ page }) => {
  await button(page, "測驗").click();
  const kinds = page.getByRole("dialog").getByRole("switch");
  for (const kind of await kinds.all()) await kind.click();
  await button(page, "開始測驗").click();
  await expect(kinds).toHaveCount(4);

  await kinds.nth(2).click();
  await button(page, "開始測驗").click();
  await expect(page.getByText("____")).toBeVisible();
});

test("words are written as in their own language, what they mean as in the learner's", async ({
  page,
}) => {
  await openWordList(page, "WJA01");
  await page.getByText("飲む").click();
  const [word, meaning] = ["飲む", "喝"].map((text) => page.getByText(text));
  const language = (text: Element) => text.closest("[lang]")?.getAttribute("lang");
  expect(await word.evaluate(language)).toBe("ja");
  expect(await meaning.evaluate(language)).toBe("zh-TW");
});

test("a small phone has room for the way the words are shown, in Vietnamese too", async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await page.evaluate(() => localStorage.setItem("AppLanguage", "越南語"));
  await page.reload();
  await expect(button(page, "Học từ vựng")).toBeVisible();
  await tapNotification(page, "WEN01");
  await button(page, "開始學習").click();
  await page.getByText("上次學習時間").click();
  for (const choice of ["Từ-Cả hai-Nghĩa", "Mặc định"]) {
    const text = page.getByText(choice, { exact: true });
    await expect(text).toBeVisible();
    expect(await text.evaluate((shown) => shown.scrollWidth - shown.clientWidth)).toBe(0);
  }
});
