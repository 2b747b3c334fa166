/*
 * Joins the voice to the store: what `say` plays shows in the `adAudio` slice, and each of three
 * actions silences it through the saga. Both speeches share one `onEnd`, so its two calls with
 * false belong to `a`, which loses the voice to `b`, and to `b`, which the action cuts off.
 */
import type { Reducer } from "redux";
import { heard } from "../../../test/fakeSounds";
import { sliceStore } from "../../../test/sliceStore";
import { actions as adVideo } from "./adVideo";
import { say } from "./say";
import { actions, reducer, saga, type AdAudioState } from "./state";

jest.mock("@/platform/shortSound", () => jest.requireActual("../../../test/fakeSounds"));

test.each([
  ["a stop", actions.stopSound()],
  ["a video", adVideo.playVideo()],
  ["the book audio", { type: "kiv/START_AUDIO_PLAY" }],
])("the store tells what plays, and %s silences it", (_name, action) => {
  const { store, slice } = sliceStore("adAudio", {
    reducer: reducer as Reducer<AdAudioState>,
    saga,
  });
  const onEnd = jest.fn();
  say("a", { onEnd });
  say("b", { onEnd });
  expect(slice()).toEqual({ playing: true, sound: "b" });

  store.dispatch(action);
  expect(slice()).toEqual({ playing: false, sound: null });
  expect(heard.at(-1)).toBe("release b");
  expect(onEnd.mock.calls).toEqual([[false], [false]]);
});
