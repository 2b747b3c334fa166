import { expect } from "@playwright/test";
import type { Page } from "@playwright/test";
import { tone } from "../src/app/gallery/tone";

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name }).filter({ visible: true });
export const heading = (page: Page, name: string) => page.getByRole("heading", { name });

export async function openArea(page: Page) {
  await button(page, "情境會話").first().click();
  await expect(heading(page, "情境會話-最新上架")).toBeVisible();
}

/** From the front page to the chapters of a book. */
export async function openChapters(page: Page, book: string, type: "短句" | "會話") {
  await button(page, book).first().click();
  await chooseType(page, type);
}

export async function chooseType(page: Page, type: "短句" | "會話") {
  await button(page, "開始學習").click();
  await page.getByRole("radio", { name: type }).click();
  await button(page, "確認").click();
  await expect(heading(page, "商品總覽")).toBeVisible();
}

export const sentences = (...texts: string[]) =>
  texts.map((sentence, index) => ({
    sentence,
    translate: `第${index + 1}句`,
    audio: tone(400 + index, 0.6),
  }));
