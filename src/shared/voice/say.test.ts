/*
 * Runs speeches against fake sounds and a fake clock, and compares the order of what happens. The
 * sounds and the callbacks of `speak` write into one shared list, `heard`, so loading, playing,
 * steps and ends can be read as one sequence. Reading by `news` or `splice` empties the list, so
 * the next look finds only what came after it.
 */
import { fail, finish, heard } from "../../../test/fakeSounds";
import { say } from "./say";
import type { Step } from "./types";
import { silence } from "./voice";

jest.mock("@/platform/shortSound", () => jest.requireActual("../../../test/fakeSounds"));

beforeEach(() => {
  // `say` reports a missing address in a microtask. That queue stays real, so that awaiting a
  // resolved promise lets the report run.
  jest.useFakeTimers({ doNotFake: ["queueMicrotask"] });
  // The voice is module state and outlives a test. It is silenced before the list is emptied,
  // because the silencing may itself add entries.
  silence();
  heard.length = 0;
});
afterEach(() => jest.useRealTimers());

/** Says the steps, and notes the places and ends in between what is heard. */
const speak = (...steps: Step[]) =>
  say(steps, {
    onStep: (place) => heard.push(`step ${place}`),
    onEnd: (finished) => heard.push(`end ${finished}`),
  });
/** What has come since the last look, without the loading. */
const news = () => heard.splice(0).filter((each) => !/^(load|release|pause)/.test(each));

test("steps follow one another, each sound loaded before its turn", () => {
  speak({ sound: "a" }, { wait: 5000 }, { sound: "b" });
  // `load b` comes right after `play a`: loading ahead looks past the wait to the next sound.
  expect(heard.splice(0)).toEqual(["step 0", "load a", "play a", "load b"]);

  finish("a");
  jest.advanceTimersByTime(4999);
  expect(news()).toEqual(["step 1"]);
  jest.advanceTimersByTime(1);
  // `a` stays loaded through the wait and is released only when another sound takes its place.
  expect(heard.splice(0)).toEqual(["step 2", "release a", "play b"]);
  finish("b");
  expect(heard).toEqual(["release b", "end true"]);
});

test("a sound that is repeated is loaded once", () => {
  speak({ sound: "a" }, { sound: "a" });
  finish("a");
  finish("a");
  expect(heard.filter((each) => each === "load a")).toHaveLength(1);
  expect(news()).toEqual(["step 0", "play a", "step 1", "play a", "end true"]);
});

test("what is held goes on from where it was, in a sound and in a wait", () => {
  const speech = speak({ sound: "a" }, { wait: 5000 }, { sound: "b" });
  speech.hold();
  expect(heard.at(-1)).toBe("pause a");
  // Others may speak meanwhile.
  say("other");
  news();
  speech.goOn();
  // Taking the voice back silences the other speech first. `a` is still loaded, so no `load a`
  // shows up.
  expect(heard.splice(0)).toEqual(["release other", "play a"]);

  finish("a");
  jest.advanceTimersByTime(3000);
  speech.hold();
  // The hold came 3000 ms into a wait of 5000, so 2000 ms are left, however long it lasts.
  jest.advanceTimersByTime(60_000);
  expect(news()).toEqual(["step 1"]);
  speech.goOn();
  jest.advanceTimersByTime(1999);
  expect(news()).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(news()).toEqual(["step 2", "play b"]);
});

test("a sound that loses its connection while it is held is loaded anew", () => {
  const speech = speak({ sound: "a" });
  speech.hold();
  fail("a");
  heard.length = 0;
  speech.goOn();
  expect(heard).toEqual(["load a", "play a"]);
});

test.each<[string, Step, () => void]>([
  ["fails", { sound: "a" }, () => fail("a")],
  ["has no address", { sound: null }, () => {}],
  ["is cut off by another", { sound: "a" }, () => say("other")],
])("a sound that %s ends it there, and next goes on behind it", async (_, step, cut) => {
  const speech = speak(step, { sound: "b" });
  cut();
  // The step without an address fails a microtask later, so the test gives it a turn before it
  // looks.
  await Promise.resolve();
  expect(news().filter((each) => each !== "play other")).toEqual([
    "step 0",
    ...("sound" in step && step.sound ? ["play a"] : []),
    "end false",
  ]);

  // Silence keeps the place: `next` goes from step 0 to step 1 instead of starting over.
  speech.next();
  finish("b");
  expect(news()).toEqual(["step 1", "play b", "end true"]);
});

test("a sound that may fail counts as heard", () => {
  speak({ sound: "a", mayFail: true }, { sound: "b" });
  fail("a");
  expect(news()).toEqual(["step 0", "play a", "step 1", "play b"]);
});

test("a sound that fails while it is loaded ahead leaves the one before alone", () => {
  speak({ sound: "a" }, { sound: "b" });
  fail("b");
  expect(news()).toEqual(["step 0", "play a"]);
});

test("an endless wait lasts until next", () => {
  const speech = speak({ wait: Infinity }, { sound: "a" });
  jest.advanceTimersByTime(1e9);
  expect(news()).toEqual(["step 0"]);
  speech.next();
  expect(news()).toEqual(["step 1", "play a"]);
});

test.each([
  ["speaking", (): void => undefined],
  ["held", (speech: ReturnType<typeof say>) => speech.hold()],
])("one that is ended while %s says so once, and nothing more", (_, before) => {
  const speech = speak({ sound: "a" }, { sound: "b" });
  before(speech);
  news();
  speech.end();
  speech.end();
  speech.goOn();
  speech.next();
  finish("a");
  // `b` was only loaded ahead, yet `end` has to release it too.
  expect(heard).toEqual(expect.arrayContaining(["release a", "release b"]));
  expect(news()).toEqual(["end false"]);
});
