import { createSound, type Reports } from "./createSound";

beforeEach(() => jest.useFakeTimers({ doNotFake: ["queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

jest.mock("../log");

/** A sound whose player does nothing by itself: the test tells what it reports. */
function openSound(place = 0) {
  const ends: boolean[] = [];
  let player!: Reports;
  const sound = createSound(
    (reports) => {
      player = reports;
      return {
        play() {},
        pause() {},
        release() {},
        setRate() {},
        seek() {},
        position: () => place,
        duration: () => 1,
      };
    },
    { onEnd: (finished) => ends.push(finished) },
  );
  return { sound, player, ends };
}

test("each play ends once, though the player may say it twice", () => {
  const { sound, player, ends } = openSound();
  player.loaded();
  sound.play();
  player.finished();
  player.finished();
  expect(ends).toEqual([true]);

  sound.play();
  player.finished();
  expect(ends).toEqual([true, true]);
});

test("a connection that goes silent ends the play as failed", () => {
  const { sound, player, ends } = openSound();
  player.loaded();
  sound.play();
  jest.advanceTimersByTime(14_000);
  player.moved();
  jest.advanceTimersByTime(14_000);
  expect(ends).toEqual([]);

  jest.advanceTimersByTime(1_000);
  expect(ends).toEqual([false]);
});

test("a sound that the phone has halted with the app, as for a call, may go on", () => {
  const { sound, player, ends } = openSound();
  player.loaded();
  sound.play();
  jest.setSystemTime(Date.now() + 60_000);
  jest.advanceTimersByTime(15_000);
  expect(ends).toEqual([]);

  jest.advanceTimersByTime(15_000);
  expect(ends).toEqual([false]);
});

test("a paused sound may wait for as long as it likes", () => {
  const { sound, player, ends } = openSound();
  player.loaded();
  sound.play();
  sound.pause();
  jest.advanceTimersByTime(60_000);
  expect(ends).toEqual([]);
});

test("a sound that can't be loaded fails again at each play", async () => {
  const { sound, player, ends } = openSound();
  player.failed();
  sound.play();
  await Promise.resolve();
  expect(ends).toEqual([false, false]);
});

test("a released sound says nothing more", async () => {
  const { sound, player, ends } = openSound();
  sound.play();
  sound.release();
  sound.release();
  player.failed();
  player.finished();
  sound.play();
  jest.advanceTimersByTime(60_000);
  expect(ends).toEqual([]);
});

test("a player that forgets to tell the end is helped out", () => {
  const { sound, player, ends } = openSound(0.9);
  player.loaded();
  sound.play();
  sound.pause();
  jest.advanceTimersByTime(5_000);
  expect(ends).toEqual([]);

  sound.play();
  jest.advanceTimersByTime(1_000);
  expect(ends).toEqual([true]);
});
