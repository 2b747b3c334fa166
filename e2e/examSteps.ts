import { expect } from "@playwright/test";
import type { Page } from "@playwright/test";
import { answerWith, start } from "./support";

export const button = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true });
export const option = (page: Page, place: number) =>
  page.getByRole("radiogroup").getByRole("radio").nth(place);

/** As far as the start page of XEN01, with its first round chosen. */
async function chooseRound(page: Page) {
  await start(page);
  await button(page, "模擬測驗").first().click();
  await button(page, "開始測驗").click();
  await pickRound(page);
}

/** On the start page. */
export async function pickRound(page: Page) {
  await button(page, "點我選擇測驗").click();
  await page.getByRole("button", { name: "多益模擬試題" }).click();
  await page.getByRole("radio", { name: "第一回" }).click();
}

/** The same, with its fifth part chosen. */
export async function prepare(page: Page) {
  await chooseRound(page);
  await page.getByRole("checkbox", { name: "Part 5" }).click();
}

export const begin = (page: Page) => button(page, "開始測驗").last().click();

/** An exam of these questions. */
export async function sit(
  page: Page,
  mode: "練習模式" | "擬真模式",
  questions: object[],
) {
  await answerWith(page, "**/getExamItems/**", questions);
  await chooseRound(page);
  await page.getByRole("radio", { name: mode }).click();
  await begin(page);
}

/** Introductions may come first. */
export async function toFirstQuestion(page: Page) {
  const next = button(page, "下一步");
  const question = page.getByText("101", { exact: true });
  await expect(async () => {
    if (await next.isVisible()) await next.click();
    await expect(question).toBeVisible({ timeout: 1000 });
  }).toPass();
}
