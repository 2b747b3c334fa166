import { expect, test } from "@playwright/test";
import type { Page } from "@playwright/test";
import { begin, button, option, prepare, toFirstQuestion } from "./examSteps";

const note = (page: Page) => page.getByRole("textbox", { name: "筆記" });
const line = (page: Page, label: string) =>
  page.getByText(label, { exact: true }).filter({ visible: true }).first();

/** Takes the fifth part of XEN01 and answers its first question with (B), which is wrong. */
async function answerFirst(page: Page) {
  await prepare(page);
  await begin(page);
  await toFirstQuestion(page);
  await option(page, 1).click();
}

test("a question that went wrong is found, explained and noted", async ({ page }) => {
  await answerFirst(page);
  await button(page, "返回").click();
  await button(page, "結束").click();
  await button(page, "交卷").click();
  const examTime = page.getByText(/^\d\d:\d\d:\d\d$/);
  const time = await examTime.innerText();

  await button(page, "查看詳解").click();
  await button(page, "101").click();
  await expect(line(page, "(B)")).toHaveCSS("font-weight", "700");
  await expect(line(page, "(C)")).toHaveCSS("color", "rgb(255, 0, 0)");
  await expect(line(page, "(A)")).toHaveCSS("font-weight", "400");
  const video = page.locator("video");
  // By then the new page takes presses.
  await button(page, "下一題").click({ trial: true });
  await video.click({ force: true });
  await expect(video).toHaveJSProperty("paused", false);

  await note(page).fill("-tion");
  await button(page, "完成").click();
  await expect(button(page, "編輯")).toBeVisible();
  await button(page, "下一題").click();
  await expect(line(page, "102")).toBeVisible();
  await expect(note(page)).toHaveValue("");
  await button(page, "上一題").click();
  await expect(note(page)).toHaveValue("-tion");
  await expect(note(page)).not.toBeEditable();

  await button(page, "測驗列表").click();
  await page.getByRole("button", { name: /^\d+$/ }).last().click();
  await button(page, "下一題").click();
  await button(page, "交卷").click();
  await expect(examTime).toHaveText(time);
  await button(page, "成績分析").click();
  await expect(page.getByText("題型分析報告")).toBeVisible();
});

test("during practice only an answer that was given is judged", async ({ page }) => {
  await answerFirst(page);
  await button(page, "解析").click();
  await expect(line(page, "(C)")).toHaveCSS("color", "rgb(255, 0, 0)");
  await button(page, "下一題").click();
  await expect(line(page, "102")).toBeVisible();
  for (const label of ["(A)", "(B)", "(C)", "(D)"]) {
    await expect(line(page, label)).toHaveCSS("color", "rgb(51, 51, 51)");
  }
});
