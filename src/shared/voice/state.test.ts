import type { Sound } from "@/platform/shortSound/types";
import { actions as adVideo } from "./adVideo";
import { actions, reducer, saga } from "./state";
import { sliceStore } from "../../../test/sliceStore";

const aSound = () => ({ release: jest.fn() }) as unknown as Sound;

test.each([
  ["another sound", actions.setSound(aSound())],
  ["a stop", actions.stopSound()],
  ["leaving the page", actions.reset()],
  ["a video", adVideo.playVideo()],
  ["the book audio", { type: "kiv/START_AUDIO_PLAY" }],
])("%s releases the sound in the slot", (_name, action) => {
  const { store, slice } = sliceStore("adAudio", { reducer, saga });
  const sound = aSound();
  store.dispatch(actions.setSound(sound));
  store.dispatch(actions.playSound());
  expect(sound.release).not.toHaveBeenCalled();

  store.dispatch(action);
  expect(sound.release).toHaveBeenCalledTimes(1);
  expect(slice().sound).not.toBe(sound);
});
