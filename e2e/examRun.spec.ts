import { expect, test } from "@playwright/test";
import type { Page } from "@playwright/test";
import { start } from "./support";

const button = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true });
const option = (page: Page, place: number) =>
  page.getByRole("radiogroup").getByRole("radio").nth(place);

/** As far as the start page of XEN01, with its fifth part chosen. */
async function prepare(page: Page) {
  await start(page);
  await button(page, "模擬測驗").first().click();
  await button(page, "開始測驗").click();
  await button(page, "點我選擇測驗").click();
  await page.getByRole("button", { name: "多益模擬試題" }).click();
  await page.getByRole("radio", { name: "第一回" }).click();
  await page.getByRole("checkbox", { name: "Part 5" }).click();
}

const begin = (page: Page) => button(page, "開始測驗").last().click();

/** Introductions may come first. */
async function toFirstQuestion(page: Page) {
  const next = button(page, "下一步");
  const question = page.getByText("101", { exact: true });
  await expect(async () => {
    if (await next.isVisible()) await next.click();
    await expect(question).toBeVisible({ timeout: 1000 });
  }).toPass();
}

test("an exam that was left goes on with its answers, and ends with its result", async ({
  page,
}) => {
  await prepare(page);
  await begin(page);
  await toFirstQuestion(page);
  await option(page, 2).click();
  await button(page, "下一題").click();
  await expect(page.getByText("102", { exact: true })).toBeVisible();
  await expect(option(page, 2)).not.toBeChecked();
  await page.goBack();

  await page.getByText("作答未完成, 繼續作答").click();
  await toFirstQuestion(page);
  await expect(option(page, 2)).toBeChecked();
  await button(page, "測驗列表").click();
  await button(page, "102").click();
  await option(page, 3).click();
  await option(page, 3).click();
  await expect(option(page, 3)).not.toBeChecked();

  await button(page, "返回").click();
  await button(page, "結束").click();
  await button(page, "交卷").click();
  await expect(page.getByText(/^01 \/\d\d$/)).toBeVisible();
  await expect(page.getByText("練習模式").last()).toBeVisible();
  await expect(button(page, "成績分析")).toBeVisible();
  await button(page, "離開").click();
  await page.getByText(/測驗結果 : 1 \/ \d+/).click();
  await expect(page.getByText(/^01 \/\d\d$/)).toBeVisible();
});

test("the last question asks before it hands in, and an exam thrown away is gone", async ({
  page,
}) => {
  await prepare(page);
  await begin(page);
  await toFirstQuestion(page);
  await button(page, "測驗列表").click();
  await page.getByRole("button", { name: /^\d+$/ }).last().click();
  await button(page, "下一題").click();
  await button(page, "交卷").click();
  await button(page, "再測一次").click();
  await toFirstQuestion(page);
  await button(page, "返回").click();
  await button(page, "結束").click();
  await button(page, "離開").click();
  await expect(page.getByText("第一回已完成")).toBeVisible();
  await expect(page.getByText(/測驗結果 : 0 \/ \d+/)).toHaveCount(1);
  await expect(page.getByText("作答未完成, 繼續作答")).toBeHidden();
});

test("questions that don't come are told, and Back just leaves", async ({ page }) => {
  await page.route("**/getExamItems/**", (route) => route.abort());
  await prepare(page);
  await begin(page);
  await expect(page.getByText("連線失敗請確認網路連線狀態。")).toBeVisible();
  await button(page, "返回").click();
  await expect(page.getByRole("radio", { name: "第一回" })).toBeVisible();
  await expect(page.getByText("作答未完成, 繼續作答")).toBeHidden();
});
