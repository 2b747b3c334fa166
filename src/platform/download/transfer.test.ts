import { isInFront } from "../appState";
import { transfer } from "./transfer";

jest.mock("../appState");
jest.mock("../files/complete", () => ({
  writeComplete: (path: string, fill: (part: string) => Promise<void>) => fill(path),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("half a minute without a byte ends a download; time in the background doesn't count", async () => {
  let report = (_received: number, _total: number | null) => {};
  let failure: unknown;
  const { done } = transfer("album.zip", {}, (_path, signal, tell) => {
    report = tell;
    return new Promise((_, reject) =>
      signal.addEventListener("abort", () => reject(new Error("aborted"))),
    );
  });
  done.catch((error) => (failure = error));
  const pass = async (seconds: number, isSeen = true) => {
    jest.mocked(isInFront).mockReturnValue(isSeen);
    await jest.advanceTimersByTimeAsync(seconds * 1000);
  };

  await pass(29);
  report(1000, null);
  await pass(20);
  await pass(3600, false);
  await pass(9);
  expect(failure).toBeUndefined();
  await pass(1);
  expect(failure).toEqual(new Error("Download stalled"));
});
