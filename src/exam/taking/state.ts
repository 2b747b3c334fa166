import { mergeReducer } from "@/kit/slice";
import type { ActionOf } from "@/kit/slice";
import type { Sound } from "@/platform/shortSound/types";
import type { ExamQuestion } from "@/data/client/examQuestions";
import type { ExamAnalysis, ExamAnswerRecord, SectionScore } from "@/data/client/exams";

export type ExamSection = {
  title: string;
  index: string;
  category: string;
  total: number;
  content: { title: string; index: number; subIndex: number }[];
};

export type ExamSettings = {
  examMode: "" | "practice" | "test";
  /** The parts chosen for practice; none for the whole chapter. */
  examSection: string[];
  languageCode: number | "";
  /** Seconds. */
  readingTestDuration: number;
  /** Seconds. */
  listeningTestDuration: number;
  pause: boolean;
};

/** `isPlayed`: it has played to its end. */
export type ExamAudio = {
  sound: Sound | null;
  isPlayed: boolean;
  isPlaying: boolean;
};

/** `timeUsed` in seconds. */
export type SectionState = { done: boolean; timeUsed: number };

export type ExamAreaState = {
  /** The stored attempt; null until it is stored. */
  recordId: number | null;
  bookCode: string;
  bookName: string;
  chapter: string;
  examQuestions: ExamQuestion[] | null;
  /** The current item's code. */
  code: string;
  /** The current page's code: that of the sub-question, where there are some. */
  pageCode: string;
  examIndex: number;
  examSubIndex: number;
  examFinish: boolean;
  itemSixDragViewShow: boolean;
  examList: ExamSection[];
  pins: Record<string, boolean>;
  /** A withdrawn answer is null. */
  answers: Record<string, ExamAnswerRecord | null>;
  startTime: Date | 0;
  endTime: Date | 0;
  audio: ExamAudio;
  notes: Record<string, { code: string; note: string }>;
  /** The explanations are open. */
  analysisMode: boolean;
  analysis: ExamAnalysis;
  scoreSection: SectionScore[] | null;
  readingState: SectionState;
  listeningState: SectionState;
  examSettings: ExamSettings;
  isLoading: boolean;
  /** -1 where the chapter has no listening part. */
  firstListeningIndex?: number;
  firstQuestionIndex?: number;
};

const initialState: ExamAreaState = {
  recordId: null,
  bookCode: "",
  bookName: "",
  chapter: "",
  examQuestions: null,
  code: "",
  pageCode: "",
  examIndex: 0,
  examSubIndex: 0,
  examFinish: false,
  itemSixDragViewShow: false,
  examList: [],
  pins: {},
  answers: {},
  startTime: 0,
  endTime: 0,
  audio: { sound: null, isPlayed: false, isPlaying: false },
  notes: {},
  analysisMode: false,
  analysis: {},
  scoreSection: null,
  readingState: { done: false, timeUsed: 0 },
  listeningState: { done: false, timeUsed: 0 },
  examSettings: {
    examMode: "",
    examSection: [],
    languageCode: "",
    readingTestDuration: 0,
    listeningTestDuration: 0,
    pause: false,
  },
  isLoading: false,
};

export const actionTypes = {
  UPDATE_STATE: "examArea/UPDATE_STATE",
  GOTO: "examArea/GOTO",
  RESET: "examArea/RESET",
  UPDATE_AUDIO: "examArea/updateAudio",
  HAND_IN_EXAM: "examArea/HAND_IN_EXAM",
  UPDATE_READING_STATE: "examArea/UPDATE_READING_STATE",
  UPDATE_LISTENING_STATE: "examArea/UPDATE_LISTENING_STATE",
  SET_PAUSE: "examArea/SET_PAUSE",
} as const;

export const actions = {
  updateState: (payload: Partial<ExamAreaState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
  goto: (index: number, subIndex = 0) => ({
    type: actionTypes.GOTO,
    payload: { index, subIndex },
  }),
  reset: () => ({ type: actionTypes.RESET }),
  updateAudio: (payload: Partial<ExamAudio>) => ({
    type: actionTypes.UPDATE_AUDIO,
    payload,
  }),
  handInExam: () => ({ type: actionTypes.HAND_IN_EXAM }),
  updateReadingState: (payload: Partial<SectionState>) => ({
    type: actionTypes.UPDATE_READING_STATE,
    payload,
  }),
  updateListeningState: (payload: Partial<SectionState>) => ({
    type: actionTypes.UPDATE_LISTENING_STATE,
    payload,
  }),
  setPause: (payload: boolean) => ({ type: actionTypes.SET_PAUSE, payload }),
};

export const reducer = mergeReducer(
  initialState,
  { UPDATE_STATE: actionTypes.UPDATE_STATE },
  (state, action: ActionOf<typeof actions>) => {
    switch (action.type) {
      case actionTypes.GOTO: {
        const { index, subIndex } = action.payload;
        return {
          ...state,
          examIndex: index,
          examSubIndex: subIndex,
          code: state.examQuestions?.[index]?.code ?? "",
          pageCode: getPageCode(state.examQuestions, index, subIndex),
        };
      }
      case actionTypes.RESET:
        return { ...initialState, examSettings: state.examSettings };
      case actionTypes.UPDATE_AUDIO:
        return { ...state, audio: { ...state.audio, ...action.payload } };
      case actionTypes.HAND_IN_EXAM:
        return { ...state, examFinish: true, endTime: new Date() };
      case actionTypes.UPDATE_READING_STATE:
        return { ...state, readingState: { ...state.readingState, ...action.payload } };
      case actionTypes.UPDATE_LISTENING_STATE:
        return {
          ...state,
          listeningState: { ...state.listeningState, ...action.payload },
        };
      case actionTypes.SET_PAUSE:
        return {
          ...state,
          examSettings: { ...state.examSettings, pause: action.payload },
        };
      default:
        return state;
    }
  },
);

/** The code that names a page, and under which its pin is kept. */
export function getPageCode(
  questions: ExamQuestion[] | null,
  index: number,
  subIndex: number,
): string {
  const question = questions?.[index];
  if (!question) return "";
  return "content" in question ? (question.content[subIndex]?.code ?? "") : question.code;
}
