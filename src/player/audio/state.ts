import type { Animated } from "react-native";
import { mergeReducer } from "@/kit/slice";
import type { ActionOf } from "@/kit/slice";
import type { ContentBook } from "@/data/Book";

/** A track as the background player queues it. */
export type QueueItem = {
  id: string;
  url: string;
  title: string;
  artist?: string;
  artwork?: string;
};
/** A page's three characters to its tracks. */
export type TrackPages = Record<string, QueueItem[]>;

export type PlayMode =
  "Audio.Player.NoCycle" | "Audio.Player.onePageCycle" | "Audio.Player.OneAudioCycle";

/** The book-audio player. */
export type KivState = {
  serialNumber: string;
  /** The album and page asked for; `currentVersion` and `currentPage` are in the queue. */
  version: string;
  page: string;
  /** A number from the rate button, a text from the settings. */
  playRate: number | string;
  /** The sleep timer's length in milliseconds. */
  clockTime: number;
  animatedCD: Animated.Value | null;
  playing: boolean;
  spin: Animated.AnimatedInterpolation<string> | null;
  trackA: TrackPages;
  trackB: TrackPages;
  trackC: TrackPages;
  pageArrayA: string[];
  pageArrayB: string[];
  pageArrayC: string[];
  book: ContentBook | null;
  currentVersion: string;
  currentPage: string;
  currentPlayIndex: string;
  currentQueueLength: number;
  flatGridIndex: number;
  flatGridId: string;
  trackText: string;
  pageTitleText: string;
  playMode: PlayMode;
  /** Goes on to the next page at the end of a page. */
  isAutoSkipNext: boolean;
  isNoChangePage: boolean;
  resumePlay: boolean;
  /** The sleep timer runs. */
  countDownMode: boolean;
  countDownReminded: boolean | 1;
  pagerModal: boolean;
  indicator: boolean;
  /** Names of pictures. */
  playBtnImg: string;
  playModeImg: string;
  playRateImg: string;
  audioPlayerOpened: boolean;
  trackChangedByUser: boolean;
  timerAlertModal: boolean;
};

const initialState: KivState = {
  serialNumber: "",
  version: "",
  page: "",
  playRate: 1,
  clockTime: 0,
  animatedCD: null,
  playing: true,
  spin: null,
  trackA: {},
  trackB: {},
  trackC: {},
  pageArrayA: [],
  pageArrayB: [],
  pageArrayC: [],
  book: null,
  currentVersion: "",
  currentPage: "",
  currentPlayIndex: "01",
  currentQueueLength: 0,
  flatGridIndex: 0,
  flatGridId: "",
  trackText: "001",
  pageTitleText: "",
  playMode: "Audio.Player.NoCycle",
  isAutoSkipNext: true,
  isNoChangePage: true,
  resumePlay: false,
  countDownMode: false,
  countDownReminded: false,
  pagerModal: false,
  indicator: false,
  playBtnImg: "kiv_icon_pause_l",
  playModeImg: "kiv_icon_mode3",
  playRateImg: "kiv_icon_speed_0.8",
  audioPlayerOpened: false,
  trackChangedByUser: false,
  timerAlertModal: false,
};

export const actionTypes = {
  UPDATE_STATE: "kiv/UPDATE_STATE",
  SET_ANIMATED_CD: "kiv/SET_ANIMATED_CD",
  SET_ANIMATED_INTERPOLATE_SPIN: "kiv/SET_ANIMATED_INTERPOLATE_SPIN",
  SET_BOOK: "kiv/SET_BOOK",
  RESET: "kiv/RESET",
  RESUME_PLAYER: "kiv/RESUME_PLAYER",
} as const;

export const actions = {
  updateState: (payload: Partial<KivState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
  setAnimatedCD: (payload: KivState["animatedCD"]) => ({
    type: actionTypes.SET_ANIMATED_CD,
    payload,
  }),
  setAnimatedInterpolateSpin: (payload: KivState["spin"]) => ({
    type: actionTypes.SET_ANIMATED_INTERPOLATE_SPIN,
    payload,
  }),
  setBook: (payload: KivState["book"]) => ({ type: actionTypes.SET_BOOK, payload }),
  reset: () => ({ type: actionTypes.RESET }),
  resumePlayer: () => ({ type: actionTypes.RESUME_PLAYER }),
};

export const reducer = mergeReducer(
  initialState,
  actionTypes,
  (state, action: ActionOf<typeof actions>) => {
    switch (action.type) {
      case actionTypes.SET_ANIMATED_CD:
        return { ...state, animatedCD: action.payload };
      case actionTypes.SET_ANIMATED_INTERPOLATE_SPIN:
        return { ...state, spin: action.payload };
      case actionTypes.SET_BOOK:
        return { ...state, book: action.payload };
      default:
        return state;
    }
  },
);
