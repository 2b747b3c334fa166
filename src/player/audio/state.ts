import { mergeReducer } from "@/kit/slice";
import type { ActionOf } from "@/kit/slice";
import * as player from "@/kit/slices/player";
import type { PlayerSettings } from "@/kit/slices/player";
import { noPages } from "@/data/albums/albumPages";
import type { AlbumPages } from "@/data/albums/albumPages";
import type { AlbumVersion } from "@/data/albums/albums";
import type { BookPage } from "@/data/albums/bookCode";
import type { ContentBook } from "@/data/Book";
import type { Moment } from "@/data/clock";

/** Whole book in order, the page again, the track again. The names are text keys. */
export const playModes = [
  "Audio.Player.NoCycle",
  "Audio.Player.onePageCycle",
  "Audio.Player.OneAudioCycle",
] as const;
export type PlayMode = (typeof playModes)[number];

/** The book-audio player. */
export type KivState = PlayerSettings & {
  /** Empty until a book is opened. */
  serialNumber: string;
  /** Null also for a book that has left the catalogue. */
  book: ContentBook | null;
  albums: AlbumPages;
  /** The album, the page and the place in it of the track at hand. */
  version: AlbumVersion;
  page: string;
  trackIndex: number;
  playing: boolean;
  playRate: number;
  playMode: PlayMode;
  /** The moment at which the sleep timer ends the sound; null while it is off. */
  countDownEnd: Moment | null;
  /** The sleep timer has ended the sound, and the learner hasn't seen it yet. */
  timerAlertModal: boolean;
  /** There is a player to return to. */
  audioPlayerOpened: boolean;
};

const initialState: KivState = {
  serialNumber: "",
  book: null,
  albums: noPages,
  version: "AAA",
  page: "",
  trackIndex: 0,
  playing: false,
  playRate: 1,
  playMode: "Audio.Player.NoCycle",
  isAutoSkipNext: true,
  clockTime: 0,
  countDownEnd: null,
  timerAlertModal: false,
  audioPlayerOpened: false,
};

export const actionTypes = {
  ...player.actionTypes,
  NAVIGATE_KIV: "kiv/NAVIGATE_KIV",
  SET_PAGE: "kiv/SET_PAGE",
  NEXT_PAGE: "kiv/NEXT_PAGE",
  PREVIOUS_PAGE: "kiv/PREVIOUS_PAGE",
  PLAY_TRACK: "kiv/PLAY_TRACK",
  NEXT_AUDIO: "kiv/NEXT_AUDIO",
  PREVIOUS_AUDIO: "kiv/PREVIOUS_AUDIO",
  STOP_AUDIO_PLAY: "kiv/STOP_AUDIO_PLAY",
  CLOSE_PLAYER: "kiv/CLOSE_PLAYER",
  SET_TIMER: "kiv/SET_TIMER",
  RESUME_PLAYER: "kiv/RESUME_PLAYER",
  LEAVE_PLAYER: "kiv/LEAVE_PLAYER",
  RESET: "kiv/RESET",
} as const;

/** Tell the screen that opens a book whether it could be opened. */
type Opening = { onOpen: () => void; onFail: () => void };

export const actions = {
  ...player.actions,
  /** Opens a book that is on the phone, and plays the page. The caller then opens the player. */
  navigateKIV: (place: BookPage, opening: Opening) => ({
    type: actionTypes.NAVIGATE_KIV,
    payload: { place, ...opening },
  }),
  updateState: (payload: Partial<KivState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
  setPage: (version: AlbumVersion, page: string) => ({
    type: actionTypes.SET_PAGE,
    payload: { version, page },
  }),
  nextPage: () => ({ type: actionTypes.NEXT_PAGE }),
  previousPage: () => ({ type: actionTypes.PREVIOUS_PAGE }),
  /** By its place in the page. */
  playTrack: (payload: number) => ({ type: actionTypes.PLAY_TRACK, payload }),
  nextAudio: () => ({ type: actionTypes.NEXT_AUDIO }),
  previousAudio: () => ({ type: actionTypes.PREVIOUS_AUDIO }),
  stopAudioPlay: () => ({ type: actionTypes.STOP_AUDIO_PLAY }),
  /** Silence, and no way back to the player. */
  closePlayer: () => ({ type: actionTypes.CLOSE_PLAYER }),
  /** Switches the sleep timer on or off. */
  setTimer: () => ({ type: actionTypes.SET_TIMER }),
  /**
   * The learner is back in the app: the player catches up with what happened to the sound meanwhile.
   */
  resumePlayer: () => ({ type: actionTypes.RESUME_PLAYER }),
  /** The app has been swiped away. Android lets it live on as long as there is a player. */
  leavePlayer: () => ({ type: actionTypes.LEAVE_PLAYER }),
  reset: () => ({ type: actionTypes.RESET }),
};

export const reducer = mergeReducer(
  initialState,
  actionTypes,
  (state, action: ActionOf<typeof actions>): KivState => {
    switch (action.type) {
      case actionTypes.START_AUDIO_PLAY:
        // A headset's button may be pressed before any book is open.
        return { ...state, playing: state.audioPlayerOpened };
      case actionTypes.STOP_AUDIO_PLAY:
        return { ...state, playing: false };
      case actionTypes.CLOSE_PLAYER:
        return { ...state, playing: false, audioPlayerOpened: false, countDownEnd: null };
      default:
        return state;
    }
  },
);
