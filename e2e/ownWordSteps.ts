/*
 * Steps for building word books and words through the forms, for tests that need them filled. Both
 * exported steps use the same way of choosing from a list: open it, pick one radio button,
 * confirm.
 */
import { expect } from "@playwright/test";
import type { Page } from "@playwright/test";

export const button = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true });
export const field = (page: Page, name: string) => page.getByRole("textbox", { name });

async function choose(page: Page, opener: string, option: string) {
  await page.getByRole("button", { name: opener }).click();
  await page.getByRole("radio", { name: option, exact: true }).click();
  await button(page, "確認").click();
}

export async function makeBook(page: Page, title: string, language: string) {
  await button(page, "建立單字櫃").click();
  await field(page, "名稱").fill(title);
  await choose(page, "選擇語言", language);
  await button(page, "新增").click();
  await button(page, "確定").click();
}

export async function addWord(page: Page, word: string, meaning: string) {
  await button(page, "新增單字").click();
  await field(page, "單字").fill(word);
  await field(page, "意思").fill(meaning);
  await choose(page, "詞性", "n.");
  // An impatient finger stores it once.
  await button(page, "送出").dblclick();
  // Waits until the word is listed and shows that the double click stored it once. The word must
  // not be in the book beforehand, or the count would be two.
  await expect(button(page, `${word} n.`)).toHaveCount(1);
}
