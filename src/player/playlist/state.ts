import type { ActionOf } from "@/app/kit/slice";

/** Plays the sounds of a list one after the other. */
export type MediaPlayerState = {
  /** The address of the current sound. */
  audio: string | null;
  isAudioPlaying: boolean;
  currentAudioIndex: number;
  currentTrack: string[];
  currentTrackLength: number;
};

const initialState: MediaPlayerState = {
  audio: null,
  isAudioPlaying: false,
  currentAudioIndex: 0,
  currentTrack: [],
  currentTrackLength: 0,
};

export const actionTypes = {
  SET_AUDIO: "media_player/SET_AUDIO",
  SET_IS_PLAYING: "media_player/SET_IS_PLAYING",
  SET_CURRENT_AUDIO_INDEX: "media_player/SET_CURRENT_AUDIO_INDEX",
  SET_CURRENT_TRACK: "media_player/SET_CURRENT_TRACK",
  RESET_STATE: "media/RESET_STATE",
} as const;

export const actions = {
  setAudio: (audio: string | null) => ({
    type: actionTypes.SET_AUDIO,
    payload: { audio },
  }),
  setIsPlaying: (status: boolean) => ({
    type: actionTypes.SET_IS_PLAYING,
    payload: { status },
  }),
  setCurrentAudioIndex: (index: number) => ({
    type: actionTypes.SET_CURRENT_AUDIO_INDEX,
    payload: { index },
  }),
  setCurrentTrack: (track: string[] = []) => ({
    type: actionTypes.SET_CURRENT_TRACK,
    payload: { track },
  }),
  resetState: () => ({ type: actionTypes.RESET_STATE }),
};

export function reducer(
  state = initialState,
  action: ActionOf<typeof actions>,
): MediaPlayerState {
  switch (action.type) {
    case actionTypes.SET_AUDIO:
      return { ...state, audio: action.payload.audio };
    case actionTypes.SET_IS_PLAYING:
      return { ...state, isAudioPlaying: action.payload.status };
    case actionTypes.SET_CURRENT_AUDIO_INDEX:
      return { ...state, currentAudioIndex: action.payload.index };
    case actionTypes.SET_CURRENT_TRACK: {
      const { track } = action.payload;
      return { ...state, currentTrack: track, currentTrackLength: track.length };
    }
    case actionTypes.RESET_STATE:
      return initialState;
    default:
      return state;
  }
}
