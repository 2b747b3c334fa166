import { mergeReducer } from "@/app/kit/slice";
import type { ActionOf } from "@/app/kit/slice";
import type { Sound } from "@/platform/shortSound/types";

/** The one short sound that plays at a time: a word, a sample, a daily card. */
export type AdAudioState = {
  playing: boolean;
  /** Belongs to the slot, which releases it. */
  sound: Sound | null;
};
const initialState: AdAudioState = { playing: false, sound: null };

export const actionTypes = {
  PLAY_SOUND: "adAudio/PLAY_SOUND",
  RESET_STATE: "adAudios/RESET_STATE",
  UPDATE_STATE: "adAudio/UPDATE_STATE",
} as const;

export const actions = {
  updateState: (payload: Partial<AdAudioState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
  playSound: () => ({ type: actionTypes.PLAY_SOUND }),
  resetState: () => ({ type: actionTypes.RESET_STATE }),
};

export const reducer = mergeReducer(
  initialState,
  { UPDATE_STATE: actionTypes.UPDATE_STATE, RESET: actionTypes.RESET_STATE },
  (state, action: ActionOf<typeof actions>) =>
    action.type === actionTypes.PLAY_SOUND ? { ...state, playing: true } : state,
);
