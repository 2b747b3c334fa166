import { openUserDatabase, testsScript, wordsScript } from "../../../test/wordBooks";
import { Book } from "../Book";
import { rowsOf, userdb } from "../queries";
import { exercises } from "./forgettingCurve";
import { Word } from "./Word";
import { installWordBook } from "./wordBookInstaller";
import { WordLevel } from "./WordLevel";
import { WordRecord } from "./WordRecord";

jest.mock("@/platform/log");
jest.mock("../Book");

beforeEach(async () => {
  await openUserDatabase();
  const words = wordsScript("WEN01", [
    ["1", "w1", "sun"],
    ["1", "w2", "moon"],
  ]);
  const book = { code: "WEN01", language_code: 1, lastUpdateTimeWordBook: "" };
  await installWordBook(book, words, testsScript("WEN01", ["w1"]));
  onDay("2024-03-05");
});
afterEach(() => jest.useRealTimers());

/** Only the date stands still: the databases need their timers. */
const onDay = (day: string) =>
  jest.useFakeTimers({
    now: new Date(`${day}T12:00`),
    doNotFake: [
      "nextTick",
      "queueMicrotask",
      "setImmediate",
      "setTimeout",
      "performance",
    ],
  });

const answer = (answered: (typeof exercises)[number], isCorrect = true) =>
  WordRecord.addOrReplace("WEN01", "w1", { answered, isCorrect, word: " sun " }, "1");
const stored = async () => {
  const [record] = await rowsOf(
    userdb(),
    "SELECT * FROM words_record WHERE word_code = 'w1'",
  );
  return record;
};
const counts = async () => {
  const [level] = await WordLevel.bookLevels("WEN01");
  return [level.word_learned, level.word_need_review];
};

test("answers add to what is stored, also those that come at once", async () => {
  await Promise.all([answer("creading"), answer("ereading"), answer("ereading", false)]);

  expect(await stored()).toMatchObject({
    word: "sun",
    learned_days: 1,
    reading_correct_count: 2,
    reading_wrong_count: 1,
    reading_score: 2,
    reading_start_at: "2024-03-05",
    ereading_update_at: "2024-03-05",
    is_latest_creading_correct: 1,
    is_latest_ereading_correct: 0,
    last_learned_ebbinghaus: 1 / 6,
    last_learned_ebbinghaus_update_at: "2024-03-05",
  });
});

test("a level counts the words that are known whole, and takes off a faded one only once", async () => {
  await WordRecord.addOrReplace("WEN01", "w2", { isView: true }, "1");
  for (const exercise of exercises) await answer(exercise);
  expect(await counts()).toEqual([1, 1]);

  for (const day of ["2024-03-06", "2024-03-07"]) {
    onDay(day);
    const words = await Word.wordsOfLevel("WEN01", "1", 1);
    expect(words?.[0].progress).toBeLessThan(0.3);
    expect(await counts()).toEqual([0, 2]);
  }

  onDay("2024-03-08");
  await answer("word");
  const remain = 0.2457;
  expect(await stored()).toMatchObject({
    learned_days: 2,
    remain_ebbinghaus: remain,
    last_learned_ebbinghaus: remain + (1 / 6) * (1 - remain),
    is_latest_spelling_correct: 0,
    spelling_correct_count: 1,
  });
});

test("liking a word changes nothing that it has learned", async () => {
  await answer("word");
  const before = await stored();
  onDay("2024-03-06");
  await WordRecord.addOrReplace("WEN01", "w1", { isLike: true }, "1");
  expect(await stored()).toEqual({ ...before, isLike: 1 });
});

test("a book's liked words come with the learner's notes", async () => {
  jest.mocked(Book.book).mockResolvedValue({ language_code: 1 } as never);
  await WordRecord.addOrReplace("WEN01", "w1", { isLike: true }, "1");
  await WordRecord.addOrReplace("WEN01", "w2", { isView: true }, "1");
  await WordRecord.addOrReplace("WEN01", "w1", { notes: "bright" });

  expect(await WordRecord.bookFavoriteWords("WEN01")).toMatchObject([
    { id: "w1", languageCode: 1, favorite: true, notes: "bright", type: "n." },
  ]);
});
