/*
 * Checks that a book playing in the background and any other kind of sound never go on together.
 * One test is made for each entry of a table: a member starts a book and goes home, the entry
 * begins its own sound, and the headset's play button then brings the book back. The page is asked
 * what is heard after each step, with a listening microphone counted as a sound. A last test signs
 * the member out and expects silence.
 */
import { expect, test } from "@playwright/test";
import type { Page } from "@playwright/test";
import { tone } from "../src/app/gallery/tone";
import { scan, withCamera } from "./camera";
import { button, openArea, openChapters, sentences } from "./conversationSteps";
import { answerWith, listen, speaking, startAsMember } from "./support";

declare global {
  interface Window {
    /** What a headset's button does. */
    playButton: () => void;
  }
}

/**
 * Takes the last match, as pages further down may hold a button of the same name.
 */
const press = (page: Page, name: string | RegExp) => button(page, name).last().click();
const long = tone(440, 10);
/**
 * Every line gets the same tone. openDialogue also uses the sentence as the character's name,
 * which is why "Two" can be pressed as a role.
 */
const lines = sentences("One", "Two").map((line) => ({ ...line, audio: long }));

/** A member goes home while a book plays on. */
async function playBook(page: Page) {
  await listen(page);
  await withCamera(page);
  await startAsMember(page);
  await scan(
    page,
    "https://shop.example.org/books/download_app#abcdKIVTEST000001+AAA+002+1",
  );
  await expect(button(page, "002-01")).toBeVisible();
  await press(page, "返回");
  // Leaves the player but not the sound, so the book plays on while the test moves around.
  await press(page, "繼續播放");
  await page.goBack();
  await expect(button(page, "單字學習")).toBeVisible();
}

async function openDialogue(page: Page) {
  // The prepared reply has to be in place before the chapter is opened and asks for it.
  await answerWith(page, "**/getItemData*", {
    conversationData: lines.map((line) => ({
      ...line,
      character: line.sentence,
      color: "#6b9cf2",
    })),
    mainCharacter: "Two",
    language: "英文",
  });
  await openArea(page);
  await openChapters(page, "英文會話", "會話");
  await press(page, /^01/);
  await press(page, /^08/);
}

async function openExam(page: Page) {
  const part = { part: "PART 1", category: "listening" };
  const question = { type: "2", code: "1", answer: "A", analyze: {}, audio_url: long };
  // The two halves are merged into a single exam item whose audio is the tone.
  await answerWith(page, "**/getExamItems/**", [{ ...part, ...question }]);
  await press(page, "模擬測驗");
  await press(page, "開始測驗");
  await press(page, "點我選擇測驗");
  await press(page, "多益模擬試題");
  await page.getByRole("radio", { name: "第一回" }).click();
  await page.getByRole("radio", { name: "擬真模式" }).click();
  await press(page, "開始測驗");
}

async function beginTake(page: Page) {
  await answerWith(page, "**/getItemData*", lines);
  await openArea(page);
  await openChapters(page, "英文會話", "短句");
  await press(page, "認識新朋友");
  await press(page, "打招呼");
  await button(page, "Two").first().click();
  // A sentence is playing when the recording starts, so the take has to silence that as well as
  // the book.
  await button(page, "播放").first().click();
  await press(page, "錄音");
}

/** What begins each kind of sound, from the home page on. */
const kinds: [name: string, begin: (page: Page) => Promise<void>][] = [
  ["a word", (page) => press(page, "播放 例句")],
  [
    "a book's sample",
    async (page) => {
      await press(page, "聽見英文的節奏");
      await press(page, "播放");
    },
  ],
  [
    "a dialogue",
    async (page) => {
      await openDialogue(page);
      // Anchored at both ends, so that a longer name such as 播放 例句 does not match.
      await press(page, /^播放$/);
    },
  ],
  [
    "a role play",
    async (page) => {
      await openDialogue(page);
      await press(page, "會話練習");
      await press(page, "Two");
    },
  ],
  ["an exam", openExam],
  ["the learner", beginTake],
  [
    "a video",
    async (page) => {
      await press(page, "我的音檔");
      await press(page, "我的影片");
    },
  ],
];

for (const [name, begin] of kinds) {
  test(`book audio and ${name} make way for each other`, async ({ page }) => {
    await page.addInitScript(() => {
      // Set before the app's scripts run, so the app hands its handlers to this replacement. The
      // latest one for "play" is kept, and calling it does what a headset would; a handler of null
      // does nothing.
      navigator.mediaSession.setActionHandler = (action, handler) => {
        if (action === "play") window.playButton = () => handler?.({ action });
      };
    });
    /** All that is heard now, and the microphone while it listens. */
    const heard = () =>
      page.evaluate(() => {
        // The book is the first sound begun, because playBook runs before any other. This must
        // stay so, or the labels would be swapped.
        const book = window.begun[0].sound;
        // A set, so that a video that is also listed in window.begun counts once.
        const sounds = new Set<HTMLMediaElement>(window.begun.map(({ sound }) => sound));
        document.querySelectorAll("video").forEach((video) => sounds.add(video));
        const microphone = document.querySelector(
          '[aria-label="錄音"][aria-pressed=true]',
        );
        return [...sounds]
          .filter((sound) => !sound.paused)
          .map((sound) => (sound === book ? "book" : "other"))
          .concat(microphone ? "other" : []);
      });

    await playBook(page);
    await expect.poll(heard).toEqual(["book"]);

    await begin(page);
    // A list of exactly one entry: the new sound has started and the book has paused. If both were
    // heard, the list would have two entries and fail.
    await expect.poll(heard).toEqual(["other"]);
    await page.evaluate(() => window.playButton());
    // The other way round: the book returns and the other sound, or the microphone, has to stop.
    await expect.poll(heard).toEqual(["book"]);
  });
}

test("with the member goes the sound of their book, and the way back to it", async ({
  page,
}) => {
  await playBook(page);
  await expect.poll(() => speaking(page)).toHaveLength(1);
  await expect(button(page, "我的音檔")).toBeVisible();

  await press(page, "會員專區");
  await press(page, "登出");
  await press(page, "確定");
  await expect(button(page, "單字學習")).toBeVisible();
  // Asked once, without polling, so the book must already be silent when the home page shows.
  expect(await speaking(page)).toEqual([]);
  await expect(button(page, "我的音檔")).toBeHidden();
});
