import type { Page } from "@playwright/test";
import { openApp } from "./tools";
import type { Bench } from "./tools";

type Exam = {
  /** The book's name, or its beginning. */
  book?: string;
  /** Takes the place of the round's own questions. */
  questions: object[];
  /** Guests have the English book only. */
  member?: string;
  prepare?: (page: Page) => Promise<unknown>;
};

/** Begins to practise a round. */
export async function openExam(
  bench: Bench,
  { book = "多益模擬試題", questions, member, prepare }: Exam,
): Promise<Page> {
  const page = await openApp(bench, { member, prepare });
  const items = questions.map((question, index) => ({
    id: index + 1,
    position: index + 1,
    ...question,
  }));
  await page.route("**/getExamItems/**", (route) =>
    route.fulfill({ json: { status: 200, results: { data: items } } }),
  );
  await page.getByRole("button", { name: "模擬測驗" }).first().click();
  await page.getByRole("button", { name: "開始測驗" }).click();
  await page.getByRole("button", { name: "點我選擇測驗" }).click();
  await page.getByRole("button", { name: book }).click();
  await page.locator('[role="radio"][aria-label^="第一回"]').click();
  await page.getByRole("button", { name: "開始測驗" }).last().click();
  return page;
}
