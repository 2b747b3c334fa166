import { expect, test } from "@playwright/test";
import type { Page } from "@playwright/test";
import { openFromMenu, reach, start, touch, waitForHome } from "./support";

const book = "每天用得到的英文單字";
const button = (page: Page, name: string) => page.getByRole("button", { name });
const heading = (page: Page, name: string) => page.getByRole("heading", { name });

async function openWordArea(page: Page) {
  await start(page);
  await button(page, "單字學習").click();
  await expect(heading(page, "單字學習-最新上架")).toBeVisible();
}

test("a learner fetches a book, finds it again, and removes it", async ({ page }) => {
  await openWordArea(page);
  await button(page, book).first().click();
  await button(page, "下載全部").click();
  await expect(button(page, "出門旅行")).toBeVisible();

  await openFromMenu(page, "單字 學習", "我的雲端");
  await expect(heading(page, "英文")).toBeVisible();
  await expect(heading(page, "日語")).toBeHidden();
  const card = button(page, book);
  await button(page, "開始學習").click();
  await expect(button(page, "出門旅行")).toBeVisible();

  await openFromMenu(page, "單字 學習", "我的雲端");
  const holdCard = async () => {
    const { x, y, height } = await reach(card);
    // Beside the place where the question will stand.
    await touch(page, { x: x + 30, y: y + height - 20 }, {}, 800);
  };
  await holdCard();
  await expect(page.getByText(`是否要移除「${book}」？`)).toBeVisible();
  await button(page, "取消").click();
  await expect(card).toBeVisible();
  await holdCard();
  await button(page, "確定").click();
  await expect(card).toBeHidden();
});

test("the ranking follows the language chosen in the menu", async ({ page }) => {
  await openWordArea(page);
  const choose = async (language: string) => {
    await button(page, "選擇語系").click();
    await page.getByRole("radio", { name: language }).click();
    await button(page, "確認").click();
  };

  await choose("日語");
  await expect(heading(page, "單字學習-熱門排行")).toBeVisible();
  await expect(button(page, "五十音之後的第一本日語單字")).toBeVisible();
  await expect(button(page, book)).toBeHidden();

  // Pressed again, the language is no longer chosen.
  await choose("日語");
  await expect(button(page, book)).toBeVisible();
});

test("a slow service, or none, leaves each page usable", async ({ page }) => {
  let answer: "refused" | "cut off" | "as ever" = "refused";
  await page.route("**/wordHomepage**", async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1500));
    if (answer === "refused") return route.fulfill({ status: 500 });
    return answer === "cut off" ? route.abort() : route.continue();
  });
  await page.route("**/global_homepage/filter**", (route) =>
    answer === "as ever" ? route.continue() : route.abort(),
  );
  const openPage = async (name: string) => {
    await button(page, name).click();
    const loading = page.getByRole("progressbar");
    await expect(loading.first()).toBeVisible();
    await expect(loading).toHaveCount(0);
  };
  await openWordArea(page);

  for (const failure of ["refused", "cut off"] as const) {
    answer = failure;
    await openPage("熱門排行");
    await expect(page.getByText("連線失敗請確認網路連線狀態。")).toBeVisible();
    await openPage("最新上架");
    await expect(button(page, "每日一課")).toBeVisible();
    await expect(page.getByText("您尚未開始任何學習")).toBeInViewport();
  }

  answer = "as ever";
  await openPage("熱門排行");
  await expect(button(page, book)).toBeVisible();
  await expect(button(page, "標籤")).toBeVisible();
  await openPage("最新上架");
  await expect(button(page, book).first()).toBeVisible();

  answer = "cut off";
  await openPage("熱門排行");
  await expect(button(page, book)).toBeHidden();
  await openPage("最新上架");
  await expect(button(page, book).first()).toBeVisible();
});

test("a page that could not be loaded says so, and asks again at a press", async ({
  page,
}) => {
  const catalogue = "**/book/indexForApp**";
  await openWordArea(page);
  await page.route(catalogue, (route) => route.fulfill({ status: 500 }));
  await button(page, "更多").first().click();
  await expect(page.getByText("連線失敗請確認網路連線狀態。")).toBeVisible();

  await page.unroute(catalogue);
  await button(page, "再試一次").click();
  await expect(button(page, book).last()).toBeVisible();
  await expect(button(page, "再試一次")).toBeHidden();
});

test("offline, the daily word tells why it stays silent", async ({ page, context }) => {
  await openWordArea(page);
  await expect(button(page, book).first()).toBeVisible();
  const requests: string[] = [];
  page.on("request", (request) => requests.push(request.url()));
  await context.setOffline(true);

  await button(page, "播放").first().click();
  const alert = page.getByRole("alertdialog");
  await expect(alert).toContainText("錯誤");
  await expect(alert).toContainText("連線失敗請確認網路連線狀態。");
  expect(requests.filter((address) => /\.(mp3|wav|m4a)/.test(address))).toEqual([]);
});

test("the home tab leads from the word area home", async ({ page }) => {
  await openWordArea(page);
  await button(page, "首頁").click();
  await waitForHome(page);
});

test("a finger that just misses a heart still means the heart", async ({ page }) => {
  await openWordArea(page);
  // The name below the picture takes presses too.
  await page.getByText("熱門排行", { exact: true }).first().click();
  const heart = page.getByRole("checkbox", { name: "我的最愛" }).first();
  await heart.click({ position: { x: -5, y: -7 }, force: true });
  await expect(heart).toBeChecked();
  await expect(heading(page, "單字學習-熱門排行")).toBeVisible();
});

test("Back leads where the learner came from", async ({ page }) => {
  await openWordArea(page);
  await button(page, "熱門排行").click();
  await button(page, book).click();
  await button(page, "下載全部").click();
  await expect(button(page, "出門旅行")).toBeVisible();
  await page.goBack();
  await expect(heading(page, "單字學習-熱門排行")).toBeVisible();

  await button(page, "我的雲端").click();
  await expect(heading(page, "我的雲端")).toBeVisible();
  await page.goBack();
  await expect(heading(page, "單字學習-熱門排行")).toBeVisible();
});
