import { expect, test } from "@playwright/test";
import type { Page } from "@playwright/test";
import { holdBack, signInAs, start, waitForHome } from "./support";

const tab = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole("heading", { name });
const menu = (page: Page) => page.getByRole("dialog");
const popup = (page: Page) => page.getByRole("button", { name: "強檔活動", exact: true });
const push = (destination: string, params: string) =>
  `#push=${encodeURIComponent(JSON.stringify({ destination, params }))}`;

test("the tabs of all five areas lead on, out and home", async ({ page, context }) => {
  await context.route("https://shop.example.org/**", (route) =>
    route.fulfill({ body: "" }),
  );
  await start(page);
  const expectTabs = async () => {
    for (const name of ["首頁", "通知", "我的最愛", "商城", "會員專區", "分類"]) {
      await expect(tab(page, name)).toBeVisible();
    }
  };
  await expectTabs();

  const shop = context.waitForEvent("page");
  await tab(page, "商城").click();
  await (await shop).close();
  await expect(tab(page, "首頁")).toHaveAttribute("aria-selected", "true");

  await tab(page, "會員專區").click();
  await expect(heading(page, "會員登入")).toBeVisible();
  await page.goBack();
  await expect(tab(page, "首頁")).toHaveAttribute("aria-selected", "true");

  for (const area of ["單字 學習", "模擬 測驗", "情境 會話", "KIV 隨書影音"]) {
    await tab(page, "分類").click();
    await menu(page).getByRole("button", { name: area }).click();
    await menu(page).getByRole("button", { name: "最新上架" }).click();
    await expect(menu(page)).toBeHidden();
    await expectTabs();
    await tab(page, "首頁").click();
    await waitForHome(page);
  }
});

test("a member without a token is a guest everywhere", async ({ page }) => {
  await start(page);
  await signInAs(page, "42", "");
  await page.reload();
  await waitForHome(page);
  await tab(page, "會員專區").click();
  await expect(heading(page, "會員登入")).toBeVisible();
});

test("the menu's knob stops at the last category, and stays there", async ({ page }) => {
  await start(page);
  await tab(page, "分類").click();
  const knob = page.getByTestId("knob");
  const support = menu(page).getByRole("button", { name: "客服中心" });
  await expect(menu(page).getByRole("button", { name: "KIV" })).toBeInViewport({
    ratio: 1,
  });

  await knob.hover();
  await page.mouse.down();
  await page.mouse.move(200, 2000, { steps: 8 });
  await page.mouse.up();
  await expect(support).toHaveAttribute("aria-selected", "true");
  const stop = await knob.boundingBox();
  const last = await support.boundingBox();
  expect(stop!.y).toBeCloseTo(last!.y + last!.height / 2 - 32, 0);

  await menu(page).getByRole("button", { name: "返回" }).click();
  await expect(menu(page)).toBeHidden();
  await tab(page, "分類").click();
  await expect(support).toHaveAttribute("aria-selected", "true");
  expect((await knob.boundingBox())!.y).toBe(stop!.y);
});

test("the keyboard stays in the menu until Escape closes it", async ({ page }) => {
  await start(page);
  await tab(page, "分類").press("Enter");
  await expect(menu(page).getByRole("button", { name: "返回" })).toBeFocused();
  await page.keyboard.press("Shift+Tab");
  await expect(menu(page).locator(":focus")).toHaveCount(1);

  await page.keyboard.press("Escape");
  await expect(menu(page)).toBeHidden();
  await expect(tab(page, "分類")).toBeFocused();
});

test("the keyboard brings a banner into view, and its space bar marks a favourite", async ({
  page,
}) => {
  await start(page);
  const banner = page.getByRole("button", { name: "強檔活動 2" });
  await banner.focus();
  await expect(banner).toBeInViewport({ ratio: 0.9 });
  const heart = page.getByRole("checkbox", { name: "我的最愛" }).first();
  await heart.press("Space");
  await expect(heart).toBeChecked();

  // What another tab covers is out of reach.
  await tab(page, "通知").press("Enter");
  await expect(heading(page, "通知")).toBeVisible();
  await expect(banner).toHaveCount(0);
});

test("the conversation's cloud stands in the home area", async ({ page }) => {
  await start(page);
  await page.getByRole("button", { name: "單字學習" }).click();
  await tab(page, "分類").click();
  await menu(page).getByRole("button", { name: "情境 會話" }).click();
  await menu(page).getByRole("button", { name: "我的雲端" }).click();
  await expect(heading(page, "我的雲端")).toBeVisible();
  await page.goBack();
  await waitForHome(page);
});

test("a notification opens its page above the home area, once, or nothing", async ({
  page,
}) => {
  const expectHome = async () => {
    await waitForHome(page);
    await page.waitForTimeout(500);
    await waitForHome(page);
  };
  await page.goto(`/${push("kiv_book", "KIVTEST000001")}`);
  await expect(heading(page, "聽見英文的節奏")).toBeVisible();
  await page.goBack();
  await waitForHome(page);
  await page.reload();
  await expectHome();

  await page.goto("about:blank");
  await page.goto(`/${push("word_book", "NOBOOK")}`);
  await expectHome();
});

test.describe("a new learner", () => {
  test.use({ storageState: { cookies: [], origins: [] } });

  test("taps through the guide once, and closes the advertisement for this run", async ({
    page,
  }) => {
    const guide = (step: number) => page.getByRole("button", { name: `${step} / 4` });
    const tapThrough = async (steps: number[]) => {
      for (const step of steps) await guide(step).click();
    };
    await page.goto("/");
    await tapThrough([1, 2]);
    await page.evaluate(() => history.back());
    await expect(guide(2)).toBeInViewport({ ratio: 0.9 });
    await page.keyboard.press("Enter");
    await expect(guide(3)).toBeInViewport({ ratio: 0.9 });
    await expect(guide(3)).toBeFocused();
    await page.keyboard.press("Enter");
    await expect(guide(4)).toBeInViewport({ ratio: 0.9 });
    await expect(guide(4)).toBeFocused();
    await page.reload();
    await tapThrough([1, 2, 3, 4]);
    await expect(guide(4)).toBeHidden();

    await page.evaluate(() => localStorage.removeItem("homepage.popupAdAppearCounter"));
    await page.reload();
    await expect(popup(page)).toBeVisible();
    await expect(guide(1)).toBeHidden();
    await page.getByRole("button", { name: "關閉" }).click();
    for (const name of ["通知", "我的最愛", "通知", "首頁", "通知", "首頁", "通知"]) {
      await tab(page, name).click();
      await expect(popup(page)).toBeHidden();
    }
  });
});

for (const [count, isShown] of [
  [2, false],
  [3, true],
] as const) {
  test(`an advertisement picked ${count} times ${isShown ? "pops up" : "waits"}`, async ({
    page,
  }) => {
    const key = "homepage.popupAdAppearCounter";
    const counts = JSON.stringify({ 1: count, 2: count });
    await page.addInitScript(
      ([name, value]) => localStorage.setItem(name, value),
      [key, counts],
    );
    await start(page);
    const stored = () => page.evaluate((name) => localStorage.getItem(name), key);
    await expect.poll(stored).toContain(String(count + 1));
    await expect(popup(page)).toBeVisible({ visible: isShown });
  });
}

test("an advertisement that arrives below the open menu waits until that is closed", async ({
  page,
}) => {
  const picture = "**/pictures/ads/*";
  const arrive = await holdBack(page, picture);
  await page.addInitScript(() =>
    localStorage.removeItem("homepage.popupAdAppearCounter"),
  );
  await start(page);
  await tab(page, "分類").click();
  await expect(menu(page)).toBeVisible();
  const arrival = page.waitForResponse(picture);
  arrive();
  await (await arrival).finished();

  await menu(page).getByRole("button", { name: "購買紀錄" }).click();
  await expect(menu(page).getByRole("button", { name: "我的雲端" })).toBeVisible();
  await menu(page).getByRole("button", { name: "返回" }).click();
  await expect(popup(page)).toBeVisible();
});

test("an area whose code is slow to come shows that it loads", async ({ page }) => {
  const arrive = await holdBack(page, "**/screens-*.js");
  await start(page);
  await tab(page, "單字學習").click();
  await expect(page.getByRole("progressbar")).toBeVisible();
  arrive();
  await expect(heading(page, "單字學習-最新上架")).toBeVisible();
});
