/*
 * Records with the microphone in the forms for own sentences and own words, and follows each take
 * from the button to the database row and the stored file. The helpers build an empty card or word
 * form through the menus, since a recording needs such a form around it. Durations of played
 * sounds tell takes apart, and window.begun, filled once listen has been called, gives access to
 * them. Two tests wrap or replace getUserMedia before the app loads, to watch the stream or to
 * refuse it.
 */
import { expect, test } from "@playwright/test";
import type { Page } from "@playwright/test";
import {
  listen,
  openFromMenu,
  queryDatabase,
  speaking,
  start,
  waitForHome,
} from "./support";

const button = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true });
const field = (page: Page, name: string) => page.getByRole("textbox", { name });
/**
 * Ordered by id, so the rows come in a fixed order that a test can compare.
 */
const voices = (page: Page, table: string) =>
  queryDatabase(page, "temp_user.db", `SELECT voice FROM ${table} ORDER BY id`);

async function openNewCard(page: Page) {
  await openFromMenu(page, "會話", "自建句子庫");
  await button(page, "建立句子庫").click();
  await field(page, "名稱").fill("旅行");
  await button(page, "新增").click();
  await button(page, "確定").click();
  // The name includes the count, so this also shows that the new card holds none of its 20
  // sentences.
  await button(page, "旅行 0/20").click();
}

async function writeSentence(page: Page, sentence: string) {
  await button(page, "新增句子").click();
  await field(page, "句子").fill(sentence);
  await field(page, "中文").fill("翻譯");
}

async function recordFor(page: Page, seconds: number) {
  // The button's label is the state of the recorder: 點我錄音 at rest, 錄音中 while it runs. Waiting for
  // the label makes the time count from the real start.
  await button(page, "點我錄音").click();
  await expect(button(page, "錄音中")).toBeVisible();
  await page.waitForTimeout(seconds * 1000);
  await button(page, "錄音中").click();
  await expect(button(page, "點我錄音")).toBeVisible();
}

test("sentences speak in the learner's voice, the last one pressed alone", async ({
  page,
}) => {
  await listen(page);
  await start(page);
  await openNewCard(page);
  await button(page, "新增句子").click();
  // Sends the empty form first: it must ask for the sentence and stay open, as it is cancelled
  // afterwards.
  await button(page, "送出").click();
  await expect(page.getByText("尚未輸入句子")).toBeVisible();
  await button(page, "確定").click();
  await button(page, "取消").click();

  for (const sentence of ["z", "a"]) {
    await writeSentence(page, sentence);
    await recordFor(page, 2);
    await button(page, "送出").click();
    await expect(button(page, `播放 ${sentence}`)).toBeEnabled();
  }
  await writeSentence(page, "m");
  await button(page, "送出").click();
  // A sentence stored without a take has nothing to play, so its button is there but disabled.
  await expect(button(page, "播放 m")).toBeDisabled();

  await button(page, "播放 z").click();
  await expect(button(page, "暫停 z")).toBeVisible();
  await button(page, "播放 a").click();
  await expect(button(page, "暫停 a")).toBeVisible();
  // Pressing the second sentence must turn the first one's button back to 播放, and one sound must
  // remain, not two.
  await expect(button(page, "播放 z")).toBeVisible();
  await expect.poll(() => speaking(page)).toHaveLength(1);
});

test("a take ends with its form, and the next form begins anew", async ({ page }) => {
  await page.addInitScript(() => {
    const { mediaDevices } = navigator;
    // Bound to mediaDevices, because the browser's method throws when it is called without its
    // object.
    const open = mediaDevices.getUserMedia.bind(mediaDevices);
    // The app receives the real stream, and a reference stays on window for the test to look at
    // later.
    mediaDevices.getUserMedia = async (wanted) => (window.stream = await open(wanted));
  });
  await start(page);
  await openNewCard(page);
  await writeSentence(page, "z");
  await button(page, "點我錄音").click();
  await expect(button(page, "錄音中")).toBeVisible();
  await page.getByRole("button", { name: "返回" }).last().click();

  // An ended track means that the microphone has been released, and not just that the form has
  // gone from view.
  await expect
    .poll(() => page.evaluate(() => window.stream.getTracks()[0].readyState))
    .toBe("ended");
  await button(page, "新增句子").click();
  await expect(button(page, "點我錄音")).toBeVisible();
  // The form was left without sending, so no row may have been written.
  expect(await voices(page, "my_sentences")).toEqual([]);
});

test("a word keeps ten seconds of a long take, and its page plays them", async ({
  page,
}) => {
  await listen(page);
  await start(page);
  await openNewWord(page);
  await button(page, "點我錄音").click();
  await expect(button(page, "錄音中")).toBeVisible();
  // Nobody presses stop here: the recorder must return to rest on its own when its limit is
  // reached.
  await expect(button(page, "點我錄音")).toBeVisible();
  await button(page, "送出").click();
  await button(page, "+").click();
  await button(page, "播放 音檔").click();
  // Reads the sound begun last, and gives undefined while there is none, so that polling goes on.
  const duration = () => page.evaluate(() => window.begun.at(-1)?.sound.duration);
  await expect.poll(duration).toBeGreaterThan(9.5);
  // Together with the check above this allows 9.5 to 11 seconds, as a recorder does not stop at
  // exactly ten.
  expect(await duration()).toBeLessThan(11);
  expect(await voices(page, "my_words")).toEqual([
    { voice: expect.stringMatching(/[/]recorder_voice_null[/]\d{8}_\d{6}[.]mp4$/) },
  ]);
});

test("without a microphone the word is stored all the same", async ({ page }) => {
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = () =>
      Promise.reject(new DOMException("refused", "NotAllowedError"));
  });
  await start(page);
  await openNewWord(page);
  await button(page, "點我錄音").click();
  await expect(page.getByText("請同意APP使用權限")).toBeVisible();
  await button(page, "確定").click();
  await expect(button(page, "點我錄音")).toBeVisible();
  await button(page, "送出").click();
  await expect(button(page, "cat n.")).toBeVisible();
  // The word is kept and its voice is null, not a path to a file that was never made.
  expect(await voices(page, "my_words")).toEqual([{ voice: null }]);
});

test("a word form that stays open keeps its take beside that of a sentence", async ({
  page,
}) => {
  await listen(page);
  await start(page);
  await openNewWord(page);
  await recordFor(page, 1);
  await openNewCard(page);
  await writeSentence(page, "z");
  // One second for the word and four for the sentence, so the length heard later shows whose take
  // is played.
  await recordFor(page, 4);

  await openFromMenu(page, "單字 學習", "最新上架");
  // Going back leads to the word form left open earlier, which must still hold its own take.
  await page.goBack();
  await button(page, "送出").click();
  await button(page, "+").click();
  await button(page, "播放 音檔").click();
  const duration = () => page.evaluate(() => window.begun.at(-1)?.sound.duration);
  await expect.poll(duration).toBeGreaterThan(0.5);
  // Between 0.5 and 3 seconds fits the word's take of one second and rules out the sentence's
  // four.
  expect(await duration()).toBeLessThan(3);

  // The sentence's form is still open when the app is closed.
  expect(await recordings(page)).toHaveLength(2);
  await page.reload();
  await waitForHome(page);
  const [{ voice }] = await voices(page, "my_words");
  // After the restart the unsent sentence's file is gone. The one left has the name at the end of
  // the path stored with the word.
  expect(await recordings(page)).toEqual([String(voice).split("/").pop()]);
});

/** The names of all files that hold the learner's voice. */
const recordings = (page: Page) =>
  page.evaluate(async () => {
    const root = await navigator.storage.getDirectory();
    // Without the create option a missing folder makes this call reject, so the helper needs at
    // least one take to have been stored before.
    const documents = await root.getDirectoryHandle("documents");
    const folder = await documents.getDirectoryHandle("recorder_voice_null");
    const names: string[] = [];
    for await (const name of folder.keys()) names.push(name);
    return names;
  });

/** The form of a word with all that it needs, and the row for its recording. */
async function openNewWord(page: Page) {
  await openFromMenu(page, "單字 學習", "自建字卡");
  await button(page, "建立單字櫃").click();
  await field(page, "名稱").fill("Animals");
  await page.getByRole("button", { name: "選擇語言" }).click();
  await page.getByRole("radio", { name: "英文", exact: true }).click();
  await button(page, "確認").click();
  await button(page, "新增").click();
  await button(page, "確定").click();
  await button(page, "Animals 0/20").click();
  await button(page, "新增單字").click();
  await field(page, "單字").fill("cat");
  await field(page, "意思").fill("貓");
  await page.getByRole("button", { name: "詞性" }).click();
  await page.getByRole("radio", { name: "n.", exact: true }).click();
  await button(page, "確認").click();
  // The recording row is optional: it has to be ticked here before the form offers 點我錄音.
  await page.getByRole("button", { name: "新增項目" }).click();
  await page.getByRole("checkbox", { name: "錄音" }).click();
  await button(page, "新增").click();
}

declare global {
  interface Window {
    stream: MediaStream;
  }
}
