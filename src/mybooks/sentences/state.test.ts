import { MySentenceCard } from "@/data/ownBooks/mySentences";
import { findRecording } from "@/data/recordings";
import { current } from "@/data/current";
import { setUID } from "@/data/storageHelper";
import { openGuestContext } from "@/data/userContext";
import { held } from "../../../test/fakeFiles";
import { sliceStore } from "../../../test/sliceStore";
import { waitFor } from "../../../test/waitFor";
import { actions, reducer, saga } from "./state";

jest.mock("@/data/contentDatabase");
jest.mock("@/platform/log");
jest.mock("@/platform/alert");
jest.mock("@/platform/files", () => jest.requireActual("../../../test/fakeFiles"));
jest.mock("@/platform/recorder", () => ({ takeExtension: ".mp4" }));

const run = (sql: string) => current.userdb!.executeSql(sql);
const folder = "/today/recorder_voice_temp";
const take = `${folder}/tempRecordFile.mp4`;

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2025, 4, 9, 18, 4, 7), advanceTimers: true });
  setUID("temp");
  held.clear();
  await openGuestContext();
  await run("DROP TRIGGER IF EXISTS refusal");
  await run("DELETE FROM my_sentences");
  await run("DELETE FROM my_sentence_cards");
  await run("INSERT INTO my_sentence_cards (id, title) VALUES (1, 'Trip')");
});
afterEach(() => jest.useRealTimers());

async function openCard() {
  const { store, slice } = sliceStore("mySentence", { reducer, saga });
  const save = (item: Parameters<typeof actions.saveSentence>[1], sound?: string) => {
    if (sound) held.set(take, sound);
    return new Promise<boolean>((done) =>
      store.dispatch(actions.saveSentence(1, item, done, sound ? take : null)),
    );
  };
  store.dispatch(actions.fetchMySentences(1));
  await waitFor(() => expect(slice().status).toBe("ready"));
  return { save, sentences: () => slice().data!.items };
}
const aSentence = (sentence: string) => ({ sentence, translation: "翻譯" });
/** What is heard of a stored recording. */
const soundOf = async (voice: string | null) => held.get((await findRecording(voice))!);

test("sentences stand as they were added, each with a recording of its own", async () => {
  const { save, sentences } = await openCard();
  for (const text of ["z", "a", "m"]) await save(aSentence(text), `voice of ${text}`);

  expect(sentences().map(({ sentence }) => sentence)).toEqual(["z", "a", "m"]);
  const voices = sentences().map(({ voice }) => voice);
  expect(voices[0]).toBe(`${folder}/_20250509_180407.mp4`);
  expect(await Promise.all(voices.map(soundOf))).toEqual([
    "voice of z",
    "voice of a",
    "voice of m",
  ]);
});

test("a new take replaces the recording under its name, unless the row is refused", async () => {
  const { save, sentences } = await openCard();
  await save(aSentence("z"), "first");
  const { voice } = sentences()[0];
  expect(await save({ ...sentences()[0], sentence: "y" }, "second")).toBe(true);
  expect(sentences()).toMatchObject([{ sentence: "y", voice }]);
  expect(await soundOf(voice)).toBe("second");

  await run(
    "CREATE TRIGGER refusal BEFORE UPDATE ON my_sentences BEGIN SELECT RAISE(ABORT, 'no'); END",
  );
  expect(await save({ ...sentences()[0], sentence: "x" }, "third")).toBe(false);
  expect(sentences()).toMatchObject([{ sentence: "y", voice }]);
  expect(await soundOf(voice)).toBe("second");
  // The take is still there, so that the form can save it at the next try.
  expect(held.get(take)).toBe("third");
});

test("a recording is found after a move of the documents, and after a replacement cut short", async () => {
  const name = "recorder_voice_temp/_20250101_120000";
  const voice = `file:///yesterday/${name}.mp4`;
  held.set(`/today/${name}.new.mp4`, "new");
  expect(await soundOf(voice)).toBe("new");
  held.set(`/today/${name}.mp4`, "old");
  expect(await soundOf(voice)).toBe("old");
});

test.each([
  "file:///today/user_42.db",
  "file:///today/recorder_voice_temp/../user_42.db",
  "file:///today/recorder_voice_temp/deeper/_1.mp4",
])("%s is no recording: it is neither played nor replaced", async (voice) => {
  const path = voice.replace("file://", "");
  held.set(path, "precious");
  expect(await findRecording(voice)).toBeNull();

  const { save, sentences } = await openCard();
  await save({ ...aSentence("z"), voice }, "take");
  expect(await soundOf(sentences()[0].voice)).toBe("take");
  expect(held.get(path)).toBe("precious");
});

test("recordings go with their card, and only after its rows", async () => {
  const { save, sentences } = await openCard();
  await save(aSentence("z"), "take");
  held.delete(take);
  const { voice } = sentences()[0];
  await run(
    "CREATE TRIGGER refusal BEFORE DELETE ON my_sentence_cards BEGIN SELECT RAISE(ABORT, 'no'); END",
  );
  await expect(MySentenceCard.delete(1)).rejects.toThrow();
  expect(await soundOf(voice)).toBe("take");

  await run("DROP TRIGGER refusal");
  await MySentenceCard.delete(1);
  expect([...held.keys()]).toEqual([]);
});
