import { createRecorder } from "./createRecorder";
import type { Take } from "./types";

jest.mock("../appState", () => ({
  onAppLeft: (listener: () => void) => {
    leaveApp = listener;
    return () => {};
  },
}));

let leaveApp: () => void;
let cutOff: () => void;
let isAllowed = true;
const heard: string[] = [];

const recordTake = createRecorder(async (onCutOff) => {
  cutOff = onCutOff;
  heard.push("open");
  if (!isAllowed) return null;
  return {
    close: async () => {
      heard.push("close");
      return "file";
    },
  };
});
/** Records for up to ten seconds. */
const record = () => recordTake({ limit: 10, onStart: () => heard.push("start") });
const settled = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  jest.useFakeTimers();
  heard.length = 0;
  isAllowed = true;
});
afterEach(() => jest.useRealTimers());

test.each<[string, (take: Take) => unknown]>([
  ["a stop", ({ stop }) => stop()],
  ["its limit", () => jest.advanceTimersByTimeAsync(10_000)],
  ["the app's leaving the front", () => leaveApp()],
  ["a microphone that is taken away", () => cutOff()],
])("%s ends a take, with its file", async (_, end) => {
  const take = record();
  await jest.advanceTimersByTimeAsync(9_999);
  expect(heard).toEqual(["open", "start"]);

  await end(take);
  expect(await take.ended).toEqual({ file: "file" });
  take.stop();
  expect(heard).toEqual(["open", "start", "close"]);
});

test("a take that is stopped before the microphone listens records nothing", async () => {
  const take = record();
  await Promise.resolve();
  take.stop();
  expect(await take.ended).toBeNull();
  expect(heard).toEqual(["open", "close"]);
});

test("a refused microphone is told, and the next take asks again", async () => {
  isAllowed = false;
  expect(await record().ended).toBe("refused");
  isAllowed = true;
  const take = record();
  await settled();
  take.stop();
  expect(await take.ended).toEqual({ file: "file" });
});

test("a take waits for the end of the one before", async () => {
  const first = record();
  const second = record();
  await settled();
  expect(heard).toEqual(["open", "start"]);
  first.stop();
  await settled();
  expect(heard).toEqual(["open", "start", "close", "open", "start"]);
  second.stop();
  await second.ended;
});
