import type { Reducer } from "redux";
import { trackQueue } from "@/platform/trackQueue";
import { sliceStore } from "../../../test/sliceStore";
import { actions, reducer, saga } from "./slice";
import type { KivState } from "./state";

jest.mock("@/platform/trackQueue", () => ({
  trackQueue: {
    listen: () => () => {},
    isPlaying: jest.fn(),
    clear() {},
    play() {},
    pause() {},
    setRate() {},
    setRepeat() {},
  },
}));

function showPlayer() {
  const { store, slice } = sliceStore("kiv", {
    reducer: reducer as Reducer<KivState>,
    saga,
  });
  store.dispatch(actions.updateState({ audioPlayerOpened: true }));
  return { store, slice };
}

test.each([
  ["goes on when the phone gives the sound back", true],
  ["shows that it has stopped when it stays silent", false],
])("after a call, a book %s", async (_, isGivenBack) => {
  jest.useFakeTimers();
  const { store, slice } = showPlayer();
  store.dispatch(actions.startAudioPlay());

  const isPlaying = jest.mocked(trackQueue.isPlaying).mockReturnValue(false);
  store.dispatch(actions.resumePlayer());
  isPlaying.mockReturnValue(isGivenBack);
  await jest.advanceTimersByTimeAsync(1000);
  expect(slice().playing).toBe(isGivenBack);
  jest.useRealTimers();
});

test.each([
  ["a book plays on", true],
  ["a paused book leaves no notification behind", false],
])("when Android's app is swiped away, %s", (_, playing) => {
  const { store, slice } = showPlayer();
  if (playing) store.dispatch(actions.startAudioPlay());
  store.dispatch(actions.leavePlayer());
  expect(slice().audioPlayerOpened).toBe(playing);
});
