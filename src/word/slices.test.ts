import { store } from "@/app/store";
import * as client from "@/data/client/wordBooks";
import { rowsOf, userdb } from "@/data/queries";
import { LearningRecord } from "@/data/LearningRecord";
import type { StudyRecord } from "@/data/LearningRecord";
import { current } from "@/data/current";
import { openGuestContext, switchToGuest, switchToMember } from "@/data/userContext";
import * as downloads from "@/data/words/downloadWordBook";
import { installWordBook } from "@/data/words/wordBookInstaller";
import { Word } from "@/data/words/Word";
import { WordLevel } from "@/data/words/WordLevel";
import type { WordLevelRow } from "@/data/words/WordLevel";
import { WordRecord } from "@/data/words/WordRecord";
import { actions as wordBook } from "@/shared/wordBooks/state";
import { isLiked } from "@/shared/wordRecord/marks";
import { actions as record } from "@/shared/wordRecord/state";
import { testsScript, wordsScript } from "../../test/wordBooks";
import { waitFor } from "../../test/waitFor";
import { actions as word, selectBook } from "./state";

jest.mock("@/data/contentDatabase");
jest.mock("@/platform/log");

const install = (code: string, language_code: number) =>
  installWordBook(
    { code, language_code, lastUpdateTimeWordBook: null },
    wordsScript(code, [["1", "w1", "sun"]]),
    testsScript(code, ["w1"]),
  );

beforeAll(async () => {
  await openGuestContext();
  await current.appdb?.executeSql(
    `INSERT INTO books (code, area, visible, language_code, language_name, slogan)
     VALUES ('WEN01', 'word', 1, 1, '英文', 'English'), ('WJA01', 'word', 1, 6, '日語', 'Japanese'),
            ('WES01', 'word', 1, 8, '西文', 'Spanish'), ('WKO01', 'word', 1, 7, '韓語', 'Korean')`,
  );
  await current.appdb?.executeSql(
    "INSERT INTO book_class_language (id, language) VALUES (1, '英文'), (6, '日語'), (8, '西文')",
  );
});

test("answers that come at once are all counted, and the list keeps its words' marks", async () => {
  await install("WEN01", 1);
  const answer = { answered: "spelling", isCorrect: true, word: "sun" } as const;
  for (let count = 0; count < 3; count++) {
    store.dispatch(record.addOrReplace("WEN01", "w1", answer, "1"));
  }
  store.dispatch(record.addOrReplace("WEN01", "w1", { isView: true }, "1"));

  const stored = () =>
    rowsOf(userdb(), "SELECT spelling_correct_count, isView FROM words_record");
  await waitFor(async () =>
    expect(await stored()).toEqual([{ spelling_correct_count: 3, isView: 1 }]),
  );

  store.dispatch(word.fetchWordsOfLevel("WEN01", "1"));
  await waitFor(() => {
    const { word: study, card } = store.getState();
    expect(study.list.data).toMatchObject({
      bookName: "English",
      languageCode: 1,
      words: [{ id: "w1", beViewed: true }],
    });
    expect(card.viewModeIndexes).toEqual({ w1: 0 });
  });
});

test("the study diary notes an opened level once its words are there", async () => {
  let answer = (_words: null) => {};
  const read = jest.spyOn(Word, "wordsOfLevel");
  read.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const note = jest.spyOn(LearningRecord, "add").mockResolvedValueOnce();
  const visit = { book_code: "WEN01", level_code: "1" } as StudyRecord;
  store.dispatch(word.openLevel(visit));
  store.dispatch(word.fetchWordsOfLevel("WEN01", "1"));
  await waitFor(() => expect(read).toHaveBeenCalled());

  expect(note).not.toHaveBeenCalled();
  answer(null);
  await waitFor(() => expect(note).toHaveBeenCalledWith(visit));
});

const isHeartLit = () => {
  const state = store.getState();
  const words = state.word.list.data?.words;
  return words && isLiked(state, "WEN01", words[0]);
};
const pressHeart = (isLike: boolean) =>
  store.dispatch(record.addOrReplace("WEN01", "w1", { isLike }, "1"));

test("a heart stays as it was pressed, whatever a read that began before says", async () => {
  const stored = await Word.wordsOfLevel("WEN01", "1", 1);
  let answer = (_words: typeof stored) => {};
  const read = jest.spyOn(Word, "wordsOfLevel");
  read.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  store.dispatch(word.fetchWordsOfLevel("WEN01", "1"));
  await waitFor(() => expect(read).toHaveBeenCalled());

  pressHeart(true);
  expect(isHeartLit()).toBe(true);
  answer(stored);
  await waitFor(() => expect(store.getState().word.list.data?.words).toBe(stored));
  expect(isHeartLit()).toBe(true);
});

test("a heart that can't be stored shows what is stored", async () => {
  jest.spyOn(WordRecord, "addOrReplace").mockRejectedValueOnce(new Error("disk full"));
  pressHeart(false);
  expect(isHeartLit()).toBe(false);
  await waitFor(() => expect(isHeartLit()).toBe(true));
});

test("a removed book that is installed again shows no old hearts", async () => {
  pressHeart(true);
  store.dispatch(wordBook.deleteWordBook("WEN01"));
  const levels = () => rowsOf(userdb(), "SELECT id FROM word_levels");
  await waitFor(async () => expect(await levels()).toEqual([]));

  await install("WEN01", 1);
  store.dispatch(word.fetchWordsOfLevel("WEN01", "1"));
  await waitFor(() => expect(isHeartLit()).toBe(false));
});

test("levels are given only to who asks for their book, and a late answer is dropped", async () => {
  const levels = (code: string) => selectBook(code)(store.getState()).data?.levels.length;
  const read = jest.spyOn(WordLevel, "bookLevels");
  let answer = (_levels: WordLevelRow[]) => {};
  read.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  store.dispatch(word.fetchWordLevels("WJA01"));
  store.dispatch(word.fetchWordLevels("WEN01"));
  await waitFor(() => expect(levels("WEN01")).toBe(1));

  answer([]);
  await new Promise(setImmediate);
  expect([levels("WEN01"), levels("WJA01")]).toEqual([1, undefined]);
});

test("a book that gets installed in the background leaves the open one on view", async () => {
  let end = (_fault: null) => {};
  const download = new Promise<null>((resolve) => (end = resolve));
  jest.spyOn(downloads, "downloadWordBook").mockReturnValueOnce(download);
  store.dispatch(word.installWordBook("WES01"));
  await waitFor(() => expect(downloads.downloadWordBook).toHaveBeenCalled());
  store.dispatch(word.fetchWordLevels("WEN01"));

  end(null);
  await waitFor(() =>
    expect(store.getState().word.installation).toMatchObject({ status: "ready" }),
  );
  expect(store.getState().word.book.key).toBe("WEN01");
});

test("notes make a record where there is none, and none of them is lost", async () => {
  store.dispatch(record.updateWordDetailNotes("WEN02", "w1", "hot"));
  store.dispatch(record.updateWordDetailNotes("WEN02", "w2", " cold "));
  await waitFor(async () =>
    expect(
      await rowsOf(
        userdb(),
        "SELECT word_code, notes FROM words_record WHERE book_code = 'WEN02'",
      ),
    ).toEqual([
      { word_code: "w1", notes: "hot" },
      { word_code: "w2", notes: " cold " },
    ]),
  );
});

test("installed books stand in groups, the smaller languages together and last", async () => {
  await install("WES01", 8);
  const groups = () =>
    store
      .getState()
      .wordBook.wordBookMyCloud.data?.map(({ title, content }) => [
        title,
        content.map((book) => book.code),
      ]);
  store.dispatch(wordBook.fetchMyCloudBooks());
  await waitFor(() =>
    expect(groups()).toEqual([
      ["英文", ["WEN01"]],
      ["日語", []],
      ["小語系", ["WES01"]],
    ]),
  );

  store.dispatch(wordBook.deleteWordBook("WES01"));
  await waitFor(() => expect(groups()).toHaveLength(2));
});

test("a book that is removed while its update loads stays removed", async () => {
  await install("WKO01", 7);
  const scripts = {
    words: wordsScript("WKO01", [["1", "w1", "sun"]]),
    tests: testsScript("WKO01", ["w1"]),
  };
  let answer = () => {};
  const isLate = new Promise<void>((release) => (answer = release));
  const fetchScript = jest.spyOn(client, "getWordBookScript");
  fetchScript.mockImplementation((_code, table) => isLate.then(() => scripts[table]));
  store.dispatch(word.installWordBook("WKO01", true));
  await waitFor(() => expect(fetchScript).toHaveBeenCalledTimes(2));

  store.dispatch(wordBook.deleteWordBook("WKO01"));
  answer();
  await waitFor(() =>
    expect(store.getState().word.installation).toMatchObject({ status: "failed" }),
  );
  expect(await Word.isWordBookDownloaded("WKO01")).toBe(false);
});

test("answers given just before a sign-in are all the guest's", async () => {
  await openGuestContext();
  const codes = [...Array(60).keys()].map((n) => `last-${n}`);
  for (const code of codes) {
    const answer = { answered: "spelling", isCorrect: true, word: code } as const;
    store.dispatch(record.addOrReplace("WEN01", code, answer, "1"));
  }
  const written = async () =>
    (
      await rowsOf(
        userdb(),
        "SELECT word_code FROM words_record WHERE word_code LIKE 'last-%' ORDER BY id",
      )
    ).map((row) => row.word_code);

  await switchToMember("42", "token");
  expect(await written()).toEqual([]);
  await switchToGuest();
  expect(await written()).toEqual(codes);
});
