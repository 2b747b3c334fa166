import { mergeReducer } from "@/kit/slice";
import type { ActionOf } from "@/kit/slice";
import type { ExamQuestion } from "@/data/client/examQuestions";
import type { ExamAnalysis, ExamAnswerRecord, SectionScore } from "@/data/client/exams";
import type { ExamMarks, ExamSection, ExamSettings } from "@/data/exams/attempt";
import type { LangKey } from "@/i18n/languages";
import { getPageCode } from "./run";

/** `isPlayed`: it has played to its end. */
type ExamAudio = { isPlayed: boolean; isPlaying: boolean };

export type ExamAreaState = ExamMarks & {
  /** The stored attempt; null where there is none. */
  recordId: number | null;
  bookCode: string;
  bookName: string;
  chapter: string;
  examQuestions: ExamQuestion[] | null;
  /** The questions did not come. */
  loadFailed: boolean;
  /** The current page's code: that of the sub-question, where there are some. */
  pageCode: string;
  examIndex: number;
  examSubIndex: number;
  examFinish: boolean;
  itemSixDragViewShow: boolean;
  examList: ExamSection[];
  startTime: Date | 0;
  endTime: Date | 0;
  audio: ExamAudio;
  /** The explanations are open. */
  analysisMode: boolean;
  analysis: ExamAnalysis;
  scoreSection: SectionScore[] | null;
  /** The service has not judged this attempt. */
  uploadFailed: boolean;
  listeningState: { done: boolean };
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
  loadFailed: false,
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
  audio: { isPlayed: false, isPlaying: false },
  notes: {},
  analysisMode: false,
  analysis: {},
  scoreSection: null,
  uploadFailed: false,
  listeningState: { done: false },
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
  TOGGLE_PINS: "examArea/TOGGLE_PINS",
  UPDATE_ANSWERS: "examArea/UPDATE_ANSWERS",
  CANCEL_ANSWERS: "examArea/CANCEL_ANSWERS",
  FETCH_EXAM_QUESTION: "examArea/FETCH_EXAM_QUESTION",
  OPEN_RECORD: "examArea/OPEN_RECORD",
  NEXT_QUESTION: "examArea/NEXT_QUESTION",
  PREVIOUS_QUESTION: "examArea/PREVIOUS_QUESTION",
  GOTO: "examArea/GOTO",
  RESET: "examArea/RESET",
  UPDATE_AUDIO: "examArea/updateAudio",
  UPDATE_NOTES: "examArea/UPDATE_NOTES",
  FETCH_ANALYSIS: "examArea/FETCH_ANALYSIS",
  HAND_IN_EXAM: "examArea/HAND_IN_EXAM",
  UPDATE_LISTENING_STATE: "examArea/UPDATE_LISTENING_STATE",
  SET_PAUSE: "examArea/SET_PAUSE",
  DELETE_UNDONE_EXAM_RECORD: "examArea/DELETE_UNDONE_EXAM_RECORD",
} as const;

export const actions = {
  updateState: (payload: Partial<ExamAreaState>) => ({
    type: actionTypes.UPDATE_STATE,
    payload,
  }),
  /** Of the page on view. */
  togglePins: () => ({ type: actionTypes.TOGGLE_PINS }),
  updateAnswers: (payload: ExamAnswerRecord) => ({
    type: actionTypes.UPDATE_ANSWERS,
    payload,
  }),
  cancelAnswers: (code: string) => ({ type: actionTypes.CANCEL_ANSWERS, payload: code }),
  /** Begins a run. */
  fetchExamItems: (
    bookCode: string,
    chapter: string,
    bookName: string,
    examSettings: Omit<ExamSettings, "pause">,
  ) => ({
    type: actionTypes.FETCH_EXAM_QUESTION,
    payload: { bookCode, chapter, bookName, examSettings },
  }),
  /** Opens a stored attempt: to go on with it or, once it is finished, to look at its result. */
  openRecord: (id: number, lang: LangKey) => ({
    type: actionTypes.OPEN_RECORD,
    payload: { id, lang },
  }),
  nextQuestion: () => ({ type: actionTypes.NEXT_QUESTION }),
  previousQuestion: () => ({ type: actionTypes.PREVIOUS_QUESTION }),
  goto: (index: number, subIndex = 0) => ({
    type: actionTypes.GOTO,
    payload: { index, subIndex },
  }),
  reset: () => ({ type: actionTypes.RESET }),
  updateAudio: (payload: Partial<ExamAudio>) => ({
    type: actionTypes.UPDATE_AUDIO,
    payload,
  }),
  updateNotes: (payload: { code: string; note: string }) => ({
    type: actionTypes.UPDATE_NOTES,
    payload,
  }),
  /** Sends the answers to the service, which judges them. */
  getAnalysis: ({ lang }: { lang: LangKey }) => ({
    type: actionTypes.FETCH_ANALYSIS,
    payload: { lang },
  }),
  /** Ends the run: by the learner's wish, after the last page, or when the time is up. */
  handInExam: () => ({ type: actionTypes.HAND_IN_EXAM }),
  updateListeningState: (payload: ExamAreaState["listeningState"]) => ({
    type: actionTypes.UPDATE_LISTENING_STATE,
    payload,
  }),
  setPause: (payload: boolean) => ({ type: actionTypes.SET_PAUSE, payload }),
  /** Forgets the unfinished attempt at this round. */
  deleteUndoneExamRecord: () => ({ type: actionTypes.DELETE_UNDONE_EXAM_RECORD }),
};

export const reducer = mergeReducer(
  initialState,
  { UPDATE_STATE: actionTypes.UPDATE_STATE },
  (state, action: ActionOf<typeof actions>) => {
    switch (action.type) {
      case actionTypes.TOGGLE_PINS: {
        const { pins, pageCode } = state;
        return { ...state, pins: { ...pins, [pageCode]: !pins[pageCode] } };
      }
      case actionTypes.UPDATE_ANSWERS: {
        const answer = action.payload;
        return { ...state, answers: { ...state.answers, [answer.code]: answer } };
      }
      case actionTypes.CANCEL_ANSWERS:
        return { ...state, answers: { ...state.answers, [action.payload]: null } };
      case actionTypes.UPDATE_NOTES: {
        const note = action.payload;
        return { ...state, notes: { ...state.notes, [note.code]: note } };
      }
      case actionTypes.NEXT_QUESTION:
      case actionTypes.PREVIOUS_QUESTION:
        return { ...state, isLoading: true };
      case actionTypes.GOTO: {
        const { index, subIndex } = action.payload;
        const isNewPage = index !== state.examIndex;
        return {
          ...state,
          ...(isNewPage && { audio: initialState.audio, itemSixDragViewShow: false }),
          examIndex: index,
          examSubIndex: subIndex,
          pageCode: getPageCode(state.examQuestions, index, subIndex),
        };
      }
      case actionTypes.RESET:
        return { ...initialState, examSettings: state.examSettings };
      case actionTypes.UPDATE_AUDIO:
        return { ...state, audio: { ...state.audio, ...action.payload } };
      case actionTypes.HAND_IN_EXAM:
        return { ...state, examFinish: true, endTime: new Date() };
      case actionTypes.UPDATE_LISTENING_STATE:
        return { ...state, listeningState: action.payload };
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
