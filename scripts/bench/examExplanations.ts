/*
 * Pages through 50 questions with the explanation open, to the end and back, twice over. The first
 * pass gives the times of the turns, and the memory in use at the last question is compared
 * between the two passes. A turn counts as done when the frame with the expected question's number
 * is there, so the places passed along must match the order of the questions.
 */
import { tone } from "../../src/app/gallery/tone";
import { openExam } from "./openExam";
import { median, memoryInUse, pressToSight, print } from "./tools";
import type { Bench } from "./tools";

/** How fast the next explanation comes, and whether paging through all kinds leaves anything behind. */
export async function measureExplanations(bench: Bench) {
  const page = await openExam(bench, { questions });
  await page.getByRole("button", { name: "解析" }).click();

  // The place is the index of the question that the turn leads to. The mark on the button lets the
  // timer find it by a plain selector, and the pause afterwards isn't part of the time.
  const turn = async (name: string, place: number) => {
    const pager = page.getByRole("button", { name }).last();
    await pager.evaluate((button, way) => button.setAttribute("data-turn", way), name);
    const time = await pressToSight(page, `[data-turn="${name}"]`, explanation(place));
    await page.waitForTimeout(550);
    return time;
  };
  const pageThrough = async () => {
    const moves: number[] = [];
    for (let place = 1; place < questions.length; place += 1) {
      moves.push(await turn("下一題", place));
    }
    const memory = await memoryInUse(page);
    // The way back ends at question 0, where the pass began, so the second pass can take the same
    // steps.
    for (let place = questions.length - 2; place >= 0; place -= 1) {
      await turn("上一題", place);
    }
    return { moves, memory };
  };

  await page.locator(explanation(0)).waitFor({ state: "attached" });
  const first = await pageThrough();
  const again = await pageThrough();
  // The first move leads to question 1, not 0, hence the shift by one. Texts stand at the even
  // places, so the moves to 2, 4 and so on up to 48 remain.
  const toTexts = first.moves.filter((_, index) => questions[index + 1].type === "5");
  print("exam: 下一題 to the next explanation", `${Math.round(median(toTexts))} ms`);
  print(
    "exam: memory after 100 explanations, and after 100 more",
    `${first.memory.toFixed(1)} MB, ${again.memory.toFixed(1)} MB`,
  );
  await page.context().close();
}

/** Its frame holds the question's number. */
const explanation = (place: number) => `iframe[srcdoc*="Number ${place}."]`;

const options = ["by", "until", "since", "within"];
/** All but the cloze, whose explanation has no frame to wait for. Each second one is a text. */
const kinds = ["1", "2", "3", "4", "7", "8", "9", "10", "11", "12", "13", "14"].flatMap(
  (kind) => ["5", kind],
);

/**
 * The list of kinds has 24 entries, so it starts over at places 24 and 48, and every kind comes at
 * least twice.
 */
const questions = Array.from({ length: 50 }, (_, place) => {
  const type = kinds[place % kinds.length];
  const code = String(place + 1);
  // The full stop after the number matters to the selector: "Number 1." doesn't fit "Number 10.".
  const content = `<p>Number ${place}. ${"An explanation of some length. ".repeat(20)}</p>`;
  const analyze = {
    pronunciation_source: { title: "題目", options },
    question: "Please submit your travel expenses ------- Friday.",
    resolve: { title: "解析", content },
  };
  // These types hold three questions of their own, each with its own explanation, while the outer
  // one stays empty.
  const isSet = ["3", "4", "7"].includes(type);
  const part = [1, 2, 3].map((each) => ({
    code: `${code}-${each}`,
    options,
    answer: "A",
    analyze,
  }));
  return {
    type,
    code,
    part: "PART 5",
    category: "reading",
    question: "The {star} stands for a word.",
    article: type === "7" ? [{ article: "A passage", image_url: "" }] : "Expenses",
    audio_url: ["5", "7", "8", "11", "14"].includes(type) ? "" : tone(400, 0.3),
    options,
    answer: "A",
    ...(isSet ? { content: part, analyze: type === "7" ? [] : {} } : { analyze }),
  };
});
