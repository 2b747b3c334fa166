import { buffers, eventChannel } from "redux-saga";
import { put, takeEvery } from "typed-redux-saga";
import type { ActionOf } from "@/kit/slice";
import { actionTypes as player } from "@/kit/slices/player";
import { actionTypes as adVideo } from "./adVideo";
import { onVoice, silence } from "./voice";

/** What the app's one voice plays, for whoever shows it. The sound itself lies in `say`. */
export type AdAudioState = {
  playing: boolean;
  /** The address. */
  sound: string | null;
};
const initialState: AdAudioState = { playing: false, sound: null };

export const actionTypes = {
  PLAY_SOUND: "adAudio/PLAY_SOUND",
  SOUND_ENDED: "adAudio/SOUND_ENDED",
  STOP_SOUND: "adAudios/STOP_SOUND",
  RECORD_VOICE: "adAudio/RECORD_VOICE",
} as const;

export const actions = {
  /** Tells that a sound begins, which pauses the book audio. It starts none: `say` does. */
  playSound: (sound: string) => ({ type: actionTypes.PLAY_SOUND, payload: sound }),
  soundEnded: () => ({ type: actionTypes.SOUND_ENDED }),
  /** Silences whatever the voice says. */
  stopSound: () => ({ type: actionTypes.STOP_SOUND }),
  /** The learner is about to speak: all that sounds makes way, the book audio too. */
  recordVoice: () => ({ type: actionTypes.RECORD_VOICE }),
};

export function reducer(
  state = initialState,
  action: ActionOf<typeof actions>,
): AdAudioState {
  switch (action.type) {
    case actionTypes.PLAY_SOUND:
      return { playing: true, sound: action.payload };
    case actionTypes.SOUND_ENDED:
      return initialState;
    default:
      return state;
  }
}

export function* saga() {
  const reports = eventChannel<ActionOf<typeof actions>>(
    (report) =>
      onVoice((sound) => report(sound ? actions.playSound(sound) : actions.soundEnded())),
    buffers.expanding(),
  );
  yield* takeEvery(reports, function* (report) {
    yield* put(report);
  });
  yield* takeEvery(
    [
      actionTypes.STOP_SOUND,
      actionTypes.RECORD_VOICE,
      player.START_AUDIO_PLAY,
      adVideo.PLAY_VIDEO,
    ],
    silence,
  );
}
