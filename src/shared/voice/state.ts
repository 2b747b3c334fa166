import { put, takeLatest } from "typed-redux-saga";
import { mergeReducer } from "@/kit/slice";
import type { ActionOf } from "@/kit/slice";
import type { Sound } from "@/platform/shortSound/types";
import { actionTypes as adVideo } from "./adVideo";

/** The app's one slot for a short sound: a word, a sample, a daily card. */
export type AdAudioState = {
  playing: boolean;
  /** Belongs to the slot, which releases it. */
  sound: Sound | null;
};
const initialState: AdAudioState = { playing: false, sound: null };

export const actionTypes = {
  SET_SOUND: "adAudio/SET_SOUND",
  PLAY_SOUND: "adAudio/PLAY_SOUND",
  STOP_SOUND: "adAudios/STOP_SOUND",
  RESET: "adAudios/RESET",
  UPDATE_STATE: "adAudio/UPDATE_STATE",
} as const;

export const actions = {
  updateState: (payload: Partial<AdAudioState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
  setSound: (payload: Sound) => ({ type: actionTypes.SET_SOUND, payload }),
  /** Marks the slot as playing, which pauses the book audio. The caller plays the sound. */
  playSound: () => ({ type: actionTypes.PLAY_SOUND }),
  stopSound: () => ({ type: actionTypes.STOP_SOUND }),
  reset: () => ({ type: actionTypes.RESET }),
};

const fill = mergeReducer(
  initialState,
  actionTypes,
  (state, action: ActionOf<typeof actions>) => {
    switch (action.type) {
      case actionTypes.SET_SOUND:
        return { ...state, sound: action.payload };
      case actionTypes.PLAY_SOUND:
        return { ...state, playing: true };
      case actionTypes.STOP_SOUND:
        return initialState;
      default:
        return state;
    }
  },
);

/** Only here is the old sound still at hand, whatever takes it out of the slot. */
export function reducer(state = initialState, action: Parameters<typeof fill>[1]) {
  const next = fill(state, action);
  if (state.sound !== next.sound) state.sound?.release();
  return next;
}

export function* saga() {
  yield* takeLatest(["kiv/START_AUDIO_PLAY", adVideo.PLAY_VIDEO], function* () {
    yield* put(actions.reset());
  });
}
