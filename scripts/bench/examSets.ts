/*
 * Measures questions that come in sets, with two exams opened one after the other. The first has
 * spoken sets and tells how long it is silent before a set's first question. The second puts a
 * single sentence before each set of passages, times the step from the one to the other, and then
 * counts the frames dropped while the last set is swiped.
 */
import type { Page } from "@playwright/test";
import { touch } from "../../e2e/support";
import { tone } from "../../src/app/gallery/tone";
import { openExam } from "./openExam";
import {
  beginFrameCount,
  endFrameCount,
  framesText,
  median,
  nextSilence,
  noteSilences,
  pressToSight,
  print,
} from "./tools";
import type { Bench } from "./tools";

/** Pages with several questions: how fast they speak, move and come. */
export async function measureExamSets(bench: Bench) {
  await measureSilence(bench);
  await measurePassages(bench);
}

async function measureSilence(bench: Bench) {
  const page = await openExam(bench, {
    questions: spokenSets,
    // An init script runs before the page's own scripts, so the silences are noted from the first
    // sound on.
    prepare: (opened) => opened.addInitScript(noteSilences),
  });
  const silences: number[] = [];
  while (silences.length < spokenSets.length) {
    silences.push(await nextSilence(page));
    await page.getByText("下一題").click();
    await page.waitForTimeout(600);
  }
  print(
    "exam: silence before a set's first question",
    `${Math.round(median(silences))} ms`,
  );
  await page.context().close();
}

async function measurePassages(bench: Bench) {
  const page = await openExam(bench, {
    book: "日檢",
    member: "sample-member-taipei-1",
    questions: passageSets.flatMap((set) => [sentence, set]),
  });
  await page.getByText("下一題").waitFor();
  const arrivals: number[] = [];
  // The first sentence is already open. Later rounds first leave the set for the next sentence,
  // untimed, so that the timed press doesn't start on a page with tabs: 0 to 1 is timed, 1 to 2
  // isn't, 2 to 3 is.
  while (arrivals.length < passageSets.length) {
    // A sentence stands before each set.
    if (arrivals.length > 0) await page.getByText("下一題").click();
    await page.waitForTimeout(700);
    // The mark is set again in each round, just before the press that needs it.
    await page.getByText("下一題").evaluate((text) => {
      text.closest("[role=button]")?.setAttribute("data-next", "");
    });
    arrivals.push(await pressToSight(page, "[data-next]", '[role="tab"]'));
    await page.waitForTimeout(700);
  }
  const name = "exam: 下一題 to a Japanese set of three questions";
  print(name, `${Math.round(median(arrivals))} ms`);

  await page.waitForTimeout(1000);
  await beginFrameCount(page);
  // Two swipes at the upper height and two at the lower one. The half second after each falls
  // within the count, so the movement that follows a swipe is counted as well.
  for (const y of [300, 300, 680, 680]) await swipe(page, y);
  print(
    "exam: frames dropped while a set is swiped",
    framesText(await endFrameCount(page)),
  );
  await page.context().close();
}

async function swipe(page: Page, y: number) {
  await touch(page, { x: 320, y }, { x: -220 }, 200);
  await page.waitForTimeout(500);
}

const texts = [
  "《朝-あさ》ごはんを《食-た》べます。",
  "《学校-がっこう》へ《行-い》きます。",
];
const options = [...texts, ...texts];
/**
 * The set's number leads the code: the third question of set 2 is "23".
 */
const subQuestions = (set: number) =>
  [1, 2, 3].map((place) => ({
    code: `${set}${place}`,
    options,
    answer: "1",
    analyze: { question: texts[0] + texts[1] },
    audio_url: tone(500, 0.5),
  }));

/**
 * The first value given to the tone differs, 301 to 305, so no two sets share their audio.
 */
const spokenSets = [1, 2, 3, 4, 5].map((set) => ({
  type: "3",
  code: `S${set}`,
  part: "PART 3",
  category: "listening",
  audio_url: tone(300 + set, 1),
  content: subQuestions(set),
}));

/**
 * The same object stands before all six sets. Its copies differ by the id and position that
 * openExam gives them.
 */
const sentence = {
  type: "5",
  code: "1",
  part: "もんだい1",
  category: "reading",
  article: texts[0],
  options,
  answer: "1",
};

const passageSets = [1, 2, 3, 4, 5, 6].map((set) => ({
  type: "7",
  code: `S${set}`,
  part: "もんだい5",
  category: "reading",
  article: [1, 2, 3].map(() => ({
    article: "<p>朝ごはんを食べます。</p>".repeat(20),
    image_url: "",
  })),
  content: subQuestions(set),
}));
