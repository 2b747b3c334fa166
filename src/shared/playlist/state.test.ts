import type { Action } from "redux";
import { actions, reducer } from "./state";

type Step = Parameters<typeof reducer>[1];
const after = (...steps: Step[]) =>
  steps.reduce(reducer, reducer(undefined, { type: "start" } as Action as Step));

const { setCurrentTrack, setIsPlaying, nextAudio, previousAudio, setCurrentAudioIndex } =
  actions;

test.each<[string, Step[], string | null, number, boolean]>([
  ["play", [setIsPlaying(true)], "a", 0, true],
  ["play from a place", [setCurrentAudioIndex(1), setIsPlaying(true)], "c", 2, true],
  ["next passes over an item without a sound", [nextAudio()], "c", 2, true],
  ["next at the end", [nextAudio(), nextAudio()], "a", 0, true],
  ["previous at the beginning", [previousAudio()], "c", 2, true],
  [
    "the end of an item in a stopped list",
    [nextAudio({ autoPlay: false })],
    null,
    0,
    false,
  ],
])("%s", (_name, steps, audio, currentAudioIndex, isAudioPlaying) => {
  expect(after(setCurrentTrack(["a", null, "c"]), ...steps)).toMatchObject({
    audio,
    currentAudioIndex,
    isAudioPlaying,
  });
});

test.each([[[]], [[null, ""]]])("a list without any sound (%j) stays silent", (track) => {
  const state = after(setCurrentTrack(track), setIsPlaying(true), nextAudio());
  expect(state).toMatchObject({
    audio: null,
    currentAudioIndex: 0,
    isAudioPlaying: false,
  });
});
