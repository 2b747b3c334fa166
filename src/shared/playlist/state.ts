import type { ActionOf } from "@/kit/slice";

/** Plays the sounds of a list one after the other, and round again. */
export type MediaPlayerState = {
  /** The address of the current sound. */
  audio: string | null;
  isAudioPlaying: boolean;
  currentAudioIndex: number;
  /** Items without a sound are passed over. */
  currentTrack: (string | null)[];
  /** Goes up with each request for a sound, be it for the same one again. */
  requests: number;
};

const initialState: MediaPlayerState = {
  audio: null,
  isAudioPlaying: false,
  currentAudioIndex: 0,
  currentTrack: [],
  requests: 0,
};

export const actionTypes = {
  SET_AUDIO: "media_player/SET_AUDIO",
  SET_IS_PLAYING: "media_player/SET_IS_PLAYING",
  SET_CURRENT_AUDIO_INDEX: "media_player/SET_CURRENT_AUDIO_INDEX",
  SET_CURRENT_TRACK: "media_player/SET_CURRENT_TRACK",
  RESET_STATE: "media/RESET_STATE",
  NEXT_AUDIO: "media_player/NEXT_AUDIO",
  PREVIOUS_AUDIO: "media_player/PREVIOUS_AUDIO",
} as const;

/** Without `autoPlay` a list that is stopped stays where it is. */
type Step = { autoPlay?: boolean };

export const actions = {
  setAudio: (audio: string | null) => ({
    type: actionTypes.SET_AUDIO,
    payload: { audio },
  }),
  /** Starts with the current item, or with the first one after it that has a sound. */
  setIsPlaying: (status: boolean) => ({
    type: actionTypes.SET_IS_PLAYING,
    payload: { status },
  }),
  setCurrentAudioIndex: (index: number) => ({
    type: actionTypes.SET_CURRENT_AUDIO_INDEX,
    payload: { index },
  }),
  setCurrentTrack: (track: (string | null)[] = []) => ({
    type: actionTypes.SET_CURRENT_TRACK,
    payload: { track },
  }),
  resetState: () => ({ type: actionTypes.RESET_STATE }),
  nextAudio: ({ autoPlay = true }: Step = {}) => ({
    type: actionTypes.NEXT_AUDIO,
    payload: { autoPlay },
  }),
  previousAudio: ({ autoPlay = true }: Step = {}) => ({
    type: actionTypes.PREVIOUS_AUDIO,
    payload: { autoPlay },
  }),
};

export function reducer(
  state = initialState,
  action: ActionOf<typeof actions>,
): MediaPlayerState {
  switch (action.type) {
    case actionTypes.SET_AUDIO:
      return { ...state, audio: action.payload.audio, requests: state.requests + 1 };
    case actionTypes.SET_IS_PLAYING: {
      const { status } = action.payload;
      if (status && !state.audio) return playFrom(state, state.currentAudioIndex, 1);
      return { ...state, isAudioPlaying: status };
    }
    case actionTypes.SET_CURRENT_AUDIO_INDEX:
      return { ...state, currentAudioIndex: action.payload.index };
    case actionTypes.SET_CURRENT_TRACK:
      return { ...state, currentTrack: action.payload.track };
    case actionTypes.RESET_STATE:
      return initialState;
    case actionTypes.NEXT_AUDIO:
    case actionTypes.PREVIOUS_AUDIO: {
      if (!state.isAudioPlaying && !action.payload.autoPlay) return state;
      const step = action.type === actionTypes.NEXT_AUDIO ? 1 : -1;
      return playFrom(state, state.currentAudioIndex + step, step);
    }
    default:
      return state;
  }
}

/** Plays the first item that has a sound, from `start` on, once round the list. */
function playFrom(
  state: MediaPlayerState,
  start: number,
  step: 1 | -1,
): MediaPlayerState {
  const track = state.currentTrack;
  const places = track.map((_, tried) => mod(start + tried * step, track.length));
  const place = places.find((each) => track[each]);
  if (place === undefined) return { ...state, isAudioPlaying: false };
  return {
    ...state,
    audio: track[place],
    currentAudioIndex: place,
    isAudioPlaying: true,
    requests: state.requests + 1,
  };
}

const mod = (value: number, length: number) => ((value % length) + length) % length;
