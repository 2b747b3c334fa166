import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
} from "redux";
import createSagaMiddleware from "redux-saga";
import type { Sound } from "@/platform/shortSound/types";
import { actions as adVideo } from "./adVideo";
import { actions, reducer, saga } from "./state";

const aSound = () => ({ release: jest.fn() }) as unknown as Sound;

test.each([
  ["another sound", actions.setSound(aSound())],
  ["a stop", actions.stopSound()],
  ["leaving the page", actions.reset()],
  ["a video", adVideo.playVideo()],
  ["the book audio", { type: "kiv/START_AUDIO_PLAY" }],
])("%s releases the sound in the slot", (_name, action) => {
  const workers = createSagaMiddleware();
  const store = createStore(
    combineReducers({ adAudio: reducer }),
    applyMiddleware(workers),
  );
  workers.run(saga);
  const sound = aSound();
  store.dispatch(actions.setSound(sound));
  store.dispatch(actions.playSound());
  expect(sound.release).not.toHaveBeenCalled();

  store.dispatch(action);
  expect(sound.release).toHaveBeenCalledTimes(1);
  expect(store.getState().adAudio.sound).not.toBe(sound);
});
