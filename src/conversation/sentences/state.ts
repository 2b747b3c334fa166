import { mergeReducer } from "@/kit/slice";
import type { ActionOf } from "@/kit/slice";
import type {
  ConversationScript,
  SentenceExamItem,
  SentenceItem,
} from "@/data/client/conversation";

export type SentenceExamQuestion = SentenceExamItem & { type: "reading" | "listening" };

/** The open section. A field is null until it is loaded. */
export type ConversationSentenceState = {
  sentences: SentenceItem[] | null;
  conversations: ConversationScript | null;
  exams: SentenceExamQuestion[] | null;
  /** Which questions the sentence exam asks. */
  examType: { listening: boolean; reading: boolean };
};

const initialState: ConversationSentenceState = {
  sentences: null,
  conversations: null,
  exams: null,
  examType: { listening: true, reading: true },
};

export const actionTypes = {
  CONVERSATION_SENTENCES_LOADED: "conversationSentence/CONVERSATION_SENTENCES_LOADED",
  CONVERSATION_EXAMS_LOADED: "conversationSentence/CONVERSATION_EXAMS_LOADED",
  UPDATE_EXAM_TYPE: "conversationSentence/UPDATE_EXAM_TYPE",
  UPDATE_CONVERSATION_STATE: "conversationSentence/UPDATE_CONVERSATION_STATE",
} as const;

export const actions = {
  conversationSentencesLoaded: (sentences: SentenceItem[] | null) => ({
    type: actionTypes.CONVERSATION_SENTENCES_LOADED,
    payload: { sentences },
  }),
  conversationExamsLoaded: (exams: SentenceExamQuestion[] | null) => ({
    type: actionTypes.CONVERSATION_EXAMS_LOADED,
    payload: { exams },
  }),
  updateExamType: (payload: Partial<ConversationSentenceState["examType"]>) => ({
    type: actionTypes.UPDATE_EXAM_TYPE,
    payload,
  }),
  updateConversationState: (payload: Partial<ConversationSentenceState>) => ({
    type: actionTypes.UPDATE_CONVERSATION_STATE,
    payload,
  }),
};

export const reducer = mergeReducer(
  initialState,
  { UPDATE_STATE: actionTypes.UPDATE_CONVERSATION_STATE },
  (state, action: ActionOf<typeof actions>) => {
    switch (action.type) {
      case actionTypes.CONVERSATION_SENTENCES_LOADED:
        return { ...state, sentences: action.payload.sentences };
      case actionTypes.CONVERSATION_EXAMS_LOADED:
        return { ...state, exams: action.payload.exams };
      case actionTypes.UPDATE_EXAM_TYPE:
        return { ...state, examType: { ...state.examType, ...action.payload } };
      default:
        return state;
    }
  },
);
