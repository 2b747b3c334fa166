import { expect, test } from "@playwright/test";
import type { Page } from "@playwright/test";
import { touch } from "./support";

test.beforeEach(async ({ page }) => {
  await page.goto("/");
  await expect(page.getByRole("heading", { name: "Colours" })).toBeVisible();
});

const report = (page: Page) => page.getByLabel("Report", { exact: true });
const pressBeside = (page: Page) => page.mouse.click(195, 60);

test("a picker for one choice", async ({ page }) => {
  const row = page.getByRole("button", { name: "臺灣 >" });
  const sheet = page.getByRole("dialog", { name: "設定" });
  const option = (name: string) => sheet.getByRole("radio", { name });

  await row.click();
  await option("Việt Nam").click();
  await expect(option("臺灣")).not.toBeChecked();
  await sheet.getByRole("button", { name: "取消" }).click();
  await row.click();
  await expect(option("臺灣")).toBeChecked();

  await option("Việt Nam").click();
  await pressBeside(page);
  await expect(sheet).toBeHidden();
  await expect(row).toBeVisible();
  await row.click();
  await expect(option("Việt Nam")).toBeChecked();
  await expect(report(page)).toBeEmpty();

  await sheet.getByRole("button", { name: "確認" }).click();
  await expect(report(page)).toHaveText("B");
  await expect(page.getByRole("button", { name: "Việt Nam >" })).toBeVisible();
});

test("a field with several choices gives each back at a press", async ({ page }) => {
  await page.getByRole("button", { name: "美食", exact: true }).click();
  await expect(report(page)).toHaveText("left: 旅行,音樂,日本語能力試驗");
  await page.getByRole("button", { name: "旅行、音樂、日本語能力試驗" }).press("Enter");
  await expect(page.getByRole("dialog", { name: "興趣" })).toBeVisible();
});

test("a picker for several choices, with a search", async ({ page }) => {
  await page.getByRole("button", { name: "主題 (1)" }).click();
  const sheet = page.getByRole("dialog", { name: "篩選" });
  const options = sheet.getByRole("checkbox");

  for (const [keyword, found] of [
    ["viet", ["Việt Nam"]],
    ["HA-NOI", ["Hà Nội"]],
    ["a b", ["a b"]],
    ["a.b", []],
  ] as const) {
    await sheet.getByRole("textbox").fill(keyword);
    await expect(options).toHaveText([...found]);
  }
  await expect(sheet.getByText("沒有資料")).toBeVisible();

  await sheet.getByRole("textbox").fill("");
  await options.filter({ hasText: "臺灣" }).click();
  await options.filter({ hasText: "日本" }).click();
  await options.filter({ hasText: "臺灣" }).click();
  await sheet.getByRole("button", { name: "確認" }).click();
  await expect(report(page)).toHaveText("A,C");
  await expect(page.getByRole("button", { name: "主題 (2)" })).toBeVisible();

  // The same list in another picker keeps marks of its own.
  await page.getByRole("button", { name: "臺灣 >" }).click();
  await expect(page.getByRole("dialog").getByRole("radio", { checked: true })).toHaveText(
    "臺灣",
  );
});

test("HTML from outside runs nothing, asks the app for nothing and hands out its links", async ({
  page,
  baseURL,
}) => {
  const asked: string[] = [];
  page.on("request", (request) => asked.push(request.url()));
  await page.reload();
  const frame = page.getByLabel("From outside").locator("iframe").contentFrame();
  const pressed = page.getByLabel("Pressed", { exact: true });

  await frame.getByText("不要按").click();
  await expect(pressed).toBeEmpty();
  await frame.getByText("出版社").click();
  await expect(pressed).toHaveText("https://shop.example.org/");
  await frame.getByRole("img", { name: "封面" }).click();
  await expect(pressed).toHaveText(/\/covers\//);

  expect(await page.evaluate(() => "hacked" in window)).toBe(false);
  expect(asked).not.toContain(`${baseURL}/x`);
});

test("going back closes what lies over the screen, then asks the screen", async ({
  page,
}) => {
  const sheet = page.getByRole("dialog", { name: "底部面板" });
  await page.getByRole("button", { name: "底部面板" }).click();
  await expect(sheet).toBeVisible();

  await page.goBack();
  await expect(sheet).toBeHidden();
  await expect(page.getByText("留在本頁 0 次")).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expect(page.getByText("留在本頁 2 次")).toBeVisible();
});

test("a finger leads from picture to picture, and moves one that is enlarged", async ({
  page,
}) => {
  await page.getByRole("button", { name: "放大圖片" }).click();
  const picture = page.getByRole("img", { name: "圖片" });
  const [first, second] = [picture.first(), picture.last()];
  await expect(second).toBeInViewport();
  await touch(page, { x: 40, y: 422 }, { x: 300 }, 200);
  await expect(first).toBeInViewport({ ratio: 1 });

  const middle = { x: 195, y: 422 };
  const tap = () => page.touchscreen.tap(middle.x, middle.y);
  const doubleTap = () => Promise.all([tap(), tap()]);
  const left = () => first.evaluate((shown) => shown.getBoundingClientRect().left);
  await doubleTap();
  await expect.poll(left).toBe(-292.5);
  // The picture follows once the finger has moved a little. Two short moves are no double tap.
  await touch(page, middle, { x: -60 }, 100);
  await touch(page, middle, { x: -60 }, 100);
  await page.waitForTimeout(500);
  expect(await left()).toBeLessThan(-370);
  await doubleTap();
  await expect.poll(left).toBe(0);
  await touch(page, { x: 350, y: 422 }, { x: -300 }, 200);
  await expect(second).toBeInViewport({ ratio: 1 });
});
