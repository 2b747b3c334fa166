import { expect, test } from "@playwright/test";
import type { Locator, Page } from "@playwright/test";
import { openArea, openChapters } from "./conversationSteps";
import {
  changeContent,
  openWordList,
  queryDatabase,
  start,
  startAsMember,
} from "./support";

const rhythm = "聽見英文的節奏";
const words = "每天用得到的英文單字";
const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: typeof name === "string" });
const heading = (page: Page, name: string) => page.getByRole("heading", { name });
const hearts = (place: Page | Locator) => place.getByRole("checkbox");

const openSearch = (page: Page) => button(page, "搜尋書籍").last().click();
const type = (page: Page, text: string) => page.getByRole("textbox").fill(text);

test("a book is found by a piece of its title, and found again in the history", async ({
  page,
}) => {
  await start(page);
  await openSearch(page);
  await type(page, "英文的節奏");
  const found = button(page, rhythm);
  await expect(found).toHaveCount(2);

  for (const place of [0, 1, 0]) {
    await found.nth(place).click();
    await expect(heading(page, rhythm).first()).toBeVisible();
    await page.goBack();
  }
  await button(page, "取消").click();
  await openSearch(page);
  await expect(found).toHaveCount(2);
  const [first, second] = await found.all();
  const shapeOf = async (row: Locator) => {
    const box = await row.locator("img").first().boundingBox();
    return Math.round(box?.width ?? 0) === Math.round(box?.height ?? 0);
  };
  expect([await shapeOf(first), await shapeOf(second)]).toEqual([false, true]);

  // A blank alone looks for nothing.
  await type(page, " ");
  await expect(button(page, "編輯")).toBeVisible();
  await type(page, "");
  await button(page, "編輯").click();
  await button(page, "刪除").first().click();
  await button(page, "確定").click();
  await expect(found).toHaveCount(1);
});

test("all results stand by area, the disc and the video each with its own heart", async ({
  page,
}) => {
  await start(page);
  await openSearch(page);
  await type(page, "單字");
  await expect(button(page, /單字/)).toHaveCount(9);
  await button(page, "單字").click();
  await expect(button(page, "臺灣華語生活詞彙")).toHaveCount(0);
  await expect(button(page, "俄語單字入門")).toBeAttached();

  await type(page, "英文的節奏");
  await button(page, "英文的節奏").click();
  await expect(page.getByText("2044次", { exact: true })).toBeVisible();
  await expect(page.getByText("681次", { exact: true })).toBeVisible();
  await hearts(page).first().click();
  await expect(hearts(page).first()).toBeChecked();
  await expect(hearts(page).last()).not.toBeChecked();

  await button(page, /隨書影音/).click();
  await expect(page.getByText("2044次", { exact: true })).toBeHidden();
  await type(page, "no such book");
  await button(page, "no such book").click();
  await expect(page.getByText("您輸入的內容我們查不到!")).toBeVisible();
});

test("marked words are found again, told and given up", async ({ page }) => {
  await startAsMember(page);
  await openWordList(page, "WEN01");
  for (const place of [0, 1]) await hearts(page).nth(place).click();
  await page.goBack();
  await button(page, "我的最愛").last().click();
  await button(page, words).last().click();

  const sheet = page.getByRole("dialog", { name: words });
  await expect(hearts(sheet)).toHaveCount(2);
  await button(page, "breakfast").click();
  await expect(page.getByRole("dialog", { name: "breakfast" })).toBeVisible();
  await page.goBack();
  await hearts(sheet).first().click();
  await expect(hearts(sheet).first()).not.toBeChecked();
  await button(page, "關閉").click();
  await expect(sheet).toBeHidden();

  await button(page, words).last().click();
  await expect(hearts(sheet)).toHaveCount(1);
  await button(page, "前往單字書").click();
  await expect(page.getByText("上次學習時間")).toBeVisible();
});

test("marked sentences are found again, and lead to their list from its first line", async ({
  page,
}) => {
  await start(page);
  await openArea(page);
  await openChapters(page, "英文會話", "短句");
  await button(page, /認識新朋友/).click();
  await button(page, /打招呼/).click();
  const [first, second] = ["Hi, how's it going?", "Pretty good, thanks. And you?"];
  const heart = page.getByRole("checkbox", { name: second }).last();
  await heart.click();
  await expect(heart).toBeChecked();
  await page.reload();
  await button(page, "我的最愛").last().click();

  const sheet = page.getByRole("dialog", { name: "英文會話" });
  const openSheet = () =>
    button(page, /^英文會話/)
      .last()
      .click();
  const openList = () => sheet.getByRole("button", { name: second }).click();
  await openSheet();
  for (const isMarked of [false, true]) {
    await hearts(sheet).click();
    await expect(hearts(sheet)).toBeChecked({ checked: isMarked });
  }
  await openList();
  await expect(page.getByText(first)).toBeInViewport({ ratio: 1 });
  await page.goBack();
  // Its sentences are there at once now.
  await openSheet();
  await openList();
  await expect(sheet).toBeHidden();
  await expect(page.getByText(first)).toBeInViewport({ ratio: 1 });
});

test("the study diary shows what it is asked for, and leads back to it", async ({
  page,
}) => {
  const record = (area: string, book_code: string, more: object) => ({
    ...{ area, book_code, book_name: book_code, volume: "", level_code: "" },
    ...{ page_number: "", track_number: "", level_name: "", type: "word" },
    ...more,
  });
  const data = [
    record("kiv", "KIVTEST000001", {
      ...{ type: "voice", page_number: 12, track_number: 7, created_at: "2025-03-05" },
    }),
    record("exam", "XEN01", { level_name: "第二回", created_at: "2025-03-06" }),
  ];
  await page.route("**/learning_record/index", (route) =>
    route.fulfill({
      headers: { "access-control-allow-origin": "*" },
      json: { status: 200, results: { data } },
    }),
  );
  await startAsMember(page);
  await button(page, "模擬測驗").first().click();
  const more = heading(page, "學習紀錄").locator(
    'xpath=following::*[@role="button"][.="更多"][1]',
  );
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    await expect(more).toBeInViewport({ timeout: 200 });
  }).toPass();
  await more.click();
  await expect(page.getByText("2025-03-06, 第二回").last()).toBeVisible();
  await expect(page.getByText("2025-03-05")).toBeHidden();

  await button(page, "會員專區").last().click();
  await button(page, "學習紀錄").last().click();
  await expect(page.getByText("2025-03-05,第12頁,07")).toBeVisible();
  await button(page, /^XEN01/)
    .last()
    .click();
  await expect(page.getByText("選擇回數")).toBeVisible();
  await page.goBack();
  await expect(page.getByText("2025-03-05,第12頁,07")).toBeVisible();
});

test("who comes back by yesterday's entry of the diary gets one of today", async ({
  page,
}) => {
  await page.clock.setFixedTime(new Date("2027-01-02T10:00:00+08:00"));
  await startAsMember(page);
  await openWordList(page, "WEN01");
  await page.clock.setFixedTime(new Date("2027-01-03T10:00:00+08:00"));
  await page.reload();
  await button(page, "會員專區").last().click();
  await button(page, "學習紀錄").last().click();
  await page.getByText(/^上次使用時間\s+2027-01-02/).click();
  await expect(page.getByRole("checkbox").first()).toBeVisible();

  const ask = (sql: string) => queryDatabase(page, "user_42.db", sql);
  await expect
    .poll(() => ask("SELECT created_at FROM learning_records ORDER BY created_at"))
    .toEqual([{ created_at: "2027-01-02" }, { created_at: "2027-01-03" }]);
  expect(
    await ask("SELECT last_learned_at FROM word_levels WHERE start_at IS NOT NULL"),
  ).toEqual([{ last_learned_at: "2027-1-3" }]);
});

test("events lead to what they are about, a tall picture as high as it is", async ({
  page,
}) => {
  await start(page);
  await changeContent(
    page,
    `UPDATE notify SET icon_text = '限時優惠中', url = 'GONE', title = 'Gone',
       promote_edate = strftime('%Y/%m/%d', 'now', '+8 hours') WHERE notify_type = '4'`,
  );
  await button(page, "通知").click();
  await expect(page.getByText("限時\n優惠").last()).toBeVisible();
  await button(page, "Gone").last().click();
  await expect(heading(page, "強檔活動")).toBeVisible();

  await button(page, /^七天早餐會話/).click();
  const picture = page.locator('img[src*="seven-days"]');
  await expect(async () => {
    expect(await picture.boundingBox()).toMatchObject({ width: 390, height: 624 });
  }).toPass();
});

test("of 1,000 new books only those near the screen are drawn", async ({ page }) => {
  await start(page);
  await changeContent(
    page,
    `WITH RECURSIVE numbers (n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM numbers WHERE n < 1000)
     INSERT INTO books (code, area, slogan) SELECT 'B' || n, 'word', 'New book ' || n FROM numbers;
     INSERT INTO notify (type, active, book_code)
     SELECT 'newBook', 1, code FROM books WHERE slogan LIKE 'New book %'`,
  );
  await button(page, "通知").click();
  const books = button(page, /^New book/);
  await expect(books.first()).toBeAttached();
  await page.waitForTimeout(1000);
  expect(await books.count()).toBeLessThan(300);
});
