/*
 * Works through a large round and times the mark on an option, the step to the next question and,
 * after 30 finished attempts, the way back to the rounds. The questions alternate between three
 * and four options, and the fourth one serves as the sign that a page has changed. The attempts
 * must be handed in before the visits are timed, since those are meant to show the cost of what
 * has piled up.
 */
import type { Page } from "@playwright/test";
import { openExam } from "./openExam";
import { median, pressToSight, print } from "./tools";
import type { Bench } from "./tools";

const button = (name: string) => `[role="button"][aria-label="${name}"]`;
const option = (place: number) =>
  `[role="radiogroup"] > [role="radio"]:nth-child(${place})`;
const round = '[role="radio"][aria-label^="第一回"]';

/** How an exam answers in a large round: 200 questions with long explanations, a megabyte. */
export async function measureExamRun(bench: Bench) {
  const page = await openExam(bench, { questions });
  await page.locator(option(3)).waitFor();

  const marks: number[] = [];
  const moves: number[] = [];
  // A turn covers two questions: a timed step from three options to four, then an untimed one back
  // to three. Nine turns so give 18 marks and 9 moves.
  for (let turn = 0; turn < 9; turn += 1) {
    for (const place of [1, 2]) {
      const pressed = option(place);
      marks.push(await pressToSight(page, pressed, `${pressed}[aria-checked="true"]`));
    }
    // Every other question has a fourth option: it tells that the page has changed.
    moves.push(await pressNext(page));
    await page.getByText("下一題").click();
    // Without this wait, the fourth option of the page just left could pass for the next one.
    await page.locator(option(4)).waitFor({ state: "detached" });
    await page.waitForTimeout(600);
  }
  print("exam of 1 MB: an option to its mark", `${Math.round(median(marks))} ms`);
  print("exam of 1 MB: 下一題 to the next question", `${Math.round(median(moves))} ms`);

  for (let attempt = 1; attempt <= 30; attempt += 1) {
    await page.getByRole("button", { name: "返回" }).click();
    await page.getByRole("button", { name: "結束", exact: true }).click();
    await page.getByRole("button", { name: "交卷" }).click();
    await page.getByRole("button", { name: "成績分析" }).waitFor();
    // The last attempt stays at its result, from where the exam is left. The round is thus taken
    // again 29 times.
    if (attempt === 30) break;
    await page.getByRole("button", { name: "再測一次" }).click();
    await page.locator(option(3)).waitFor();
  }
  await page.getByRole("button", { name: "離開" }).click();

  const visits: number[] = [];
  for (let turn = 0; turn < 9; turn += 1) {
    await page.getByRole("button", { name: "最新上架" }).click();
    await page.getByText("每日一題").waitFor();
    visits.push(await pressToSight(page, button("開始測驗"), round));
  }
  const name = "30 attempts of 1 MB: 開始測驗 to the rounds";
  print(name, `${Math.round(median(visits))} ms`);
  await page.context().close();
}

/**
 * The words stand inside the button, so the mark goes to the button around them.
 */
async function pressNext(page: Page): Promise<number> {
  await page.getByText("下一題").evaluate((text) => {
    text.closest("[role=button]")?.setAttribute("data-next", "");
  });
  return pressToSight(page, "[data-next]", option(4));
}

/**
 * 52 characters, 24 times over, make 1,248. A question holds this text four times, which comes to
 * 4,992, and 200 questions to almost a million.
 */
const text = "An explanation as long as a teacher would write it. ".repeat(24);

const questions = Array.from({ length: 200 }, (_, index) => {
  // Even indexes get three options and odd ones four. The steps above rely on this order and on a
  // first question with three.
  const options = ["by", "until", "since", "within"].slice(0, index % 2 ? 4 : 3);
  return {
    type: "5",
    code: String(101 + index),
    part: "PART 5",
    category: "reading",
    article: "Please submit your travel expenses ------- Friday.",
    options,
    answer: "A",
    analyze: {
      pronunciation_source: { title: "題目", options },
      question: text,
      resolve: { title: "解析", content: text + text },
      notes: { title: "補充", content: text },
    },
  };
});
