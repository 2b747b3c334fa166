/*
 * Covers the learner's own word books: making one, writing words into it, changing and deleting
 * them, and keeping long texts within a small screen. Every test starts on the page for own cards,
 * and the changes are checked on the screen and, in places, in the temp_user.db database.
 */
import { expect, test } from "@playwright/test";
import type { Page } from "@playwright/test";
import { addWord, button, field, makeBook } from "./ownWordSteps";
import { openFromMenu, queryDatabase, reach, start, touch, waitForHome } from "./support";

const stored = (page: Page, sql: string) => queryDatabase(page, "temp_user.db", sql);

test.beforeEach(async ({ page }) => {
  await start(page);
  await openFromMenu(page, "單字 學習", "自建字卡");
});

test("a new book says what it still needs, and is there after a restart", async ({
  page,
}) => {
  await button(page, "建立單字櫃").click();
  // Adding without a name brings two messages in turn, first the notice about deletion and then
  // the missing name.
  await button(page, "新增").click();
  await expect(page.getByText("自建字卡也會一併刪除")).toBeVisible();
  await button(page, "確定").click();
  await expect(page.getByText("尚未輸入單字櫃名稱")).toBeVisible();
  await button(page, "確定").click();
  await button(page, "取消").click();

  await makeBook(page, "旅行", "日語");
  await expect(button(page, "旅行 0/20")).toBeVisible();
  expect(await stored(page, "SELECT title, language FROM my_words_books")).toEqual([
    { title: "旅行", language: "日語" },
  ]);

  // A reload drops what the app holds in memory, so the book has to come from storage.
  await page.reload();
  await waitForHome(page);
  await openFromMenu(page, "單字 學習", "自建字卡");
  await expect(button(page, "旅行 0/20")).toBeVisible();
});

test("words are written down, looked up, changed and deleted", async ({ page }) => {
  await makeBook(page, "Animals", "英文");
  await button(page, "Animals 0/20").click();
  await addWord(page, "cat", "貓");
  await addWord(page, "ant", "螞蟻");
  await addWord(page, "bird", "鳥");

  // The second of three, by the order of the list.
  await button(page, "+").nth(1).click();
  // Written as cat, ant, bird but listed as ant, bird, cat, so this is bird, and the next word
  // after it is cat.
  await button(page, "編輯").click();
  await page.getByRole("button", { name: "新增項目" }).click();
  await page.getByRole("checkbox", { name: "同義字" }).click();
  await page.getByRole("checkbox", { name: "筆記" }).click();
  await button(page, "新增").click();
  await field(page, "筆記").fill("會飛");
  await field(page, "意思").fill("小鳥");
  await button(page, "送出").click();
  await expect(page.getByText("會飛")).toBeVisible();
  await expect(page.getByText("小鳥")).toBeVisible();
  // Two ticks become four stored names, as 同義字 stands for the first three. The condition on memo
  // finds the edited word alone.
  expect(await stored(page, "SELECT enableField FROM my_words WHERE memo <> ''")).toEqual(
    [{ enableField: '["synonyms","antonym","derivatives","memo"]' }],
  );

  await button(page, "下一個單字").click();
  await expect(page.getByRole("heading", { name: "cat" })).toBeVisible();
  await page.getByRole("button", { name: "返回" }).last().click();
  await button(page, "bird n.").click();
  const card = button(page, "小鳥 n.");
  await expect(card).toBeVisible();
  // Bird was opened from the list and cat through the next button. Ant was merely listed, so it
  // does not count as viewed.
  expect(await stored(page, "SELECT enTitle FROM my_words WHERE beViewed")).toEqual([
    { enTitle: "cat" },
    { enTitle: "bird" },
  ]);

  const { x, y, height } = await reach(card);
  // Starts 20 pixels inside the row at half its height and pulls 150 to the right, which uncovers
  // the delete button.
  await touch(page, { x: x + 20, y: y + height / 2 }, { x: 150 }, 300);
  // The other rows have the same button, out of sight.
  await button(page, "刪除").filter({ visible: true }).click();
  await expect(page.getByText("確定要刪除此單字？")).toBeVisible();
  // The row's button has the same name, so the last one is taken, which belongs to the question.
  await button(page, "刪除").last().click();
  await expect(card).toBeHidden();
  await expect(button(page, "cat n.")).toBeVisible();
});

test.describe("on the lowest phones", () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test("a long name keeps to the header's line, a long word to the page", async ({
    page,
  }) => {
    const heightOf = async (name: string) =>
      (await reach(page.getByRole("heading", { name }))).height;
    // Measured with a short title first, so the long one is compared with a real line and not with
    // a fixed number.
    const usual = await heightOf("自建字卡");
    const name = "書".repeat(300);
    await makeBook(page, name, "德語");
    await button(page, `${name} 0/20`).click();
    expect(await heightOf(name)).toBe(usual);

    // One long word without spaces, which would run off the page unless it is broken.
    const meaning = "Lebensmittelunverträglichkeitsbescheinigung";
    await addWord(page, "Attest", meaning);
    await button(page, "+").click();
    const { x, width } = await reach(page.getByText(meaning).last());
    // The screen is 320 wide, so the text must end at least 16 pixels before its right edge.
    expect(x + width).toBeLessThanOrEqual(304);
  });
});
