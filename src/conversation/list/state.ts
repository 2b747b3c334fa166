import { takeLatest } from "typed-redux-saga";
import { loadKeyed, nothingHeld } from "@/kit/keyed";
import type { Keyed } from "@/kit/keyed";
import { keyOf } from "@/kit/keyedSlice";
import { mergeReducer, safely } from "@/kit/slice";
import type { ActionOf } from "@/kit/slice";
import type { RootState } from "@/kit/store";
import { getConversationItem } from "@/data/client/conversation";
import type {
  ConversationScript,
  SentenceExamItem,
  SentenceItem,
} from "@/data/client/conversation";
import { dataOf } from "@/data/client/exchange";

export type SentenceExamQuestion = SentenceExamItem & { type: "reading" | "listening" };

/** What is said in the section that was opened last: its sentences, or its dialogue. */
export type ConversationSentenceState = {
  sentences: Keyed<SentenceItem[]>;
  conversations: Keyed<ConversationScript>;
  exams: SentenceExamQuestion[] | null;
  /** Which questions the sentence exam asks. */
  examType: { listening: boolean; reading: boolean };
};

const initialState: ConversationSentenceState = {
  sentences: nothingHeld,
  conversations: nothingHeld,
  exams: null,
  examType: { listening: true, reading: true },
};

export const actionTypes = {
  GET_CONVERSATION_SENTENCES: "conversationSentence/GET_CONVERSATION_SENTENCES",
  GET_CONVERSATIONS: "conversationSentence/GET_CONVERSATIONS",
  CONVERSATION_EXAMS_LOADED: "conversationSentence/CONVERSATION_EXAMS_LOADED",
  UPDATE_EXAM_TYPE: "conversationSentence/UPDATE_EXAM_TYPE",
  UPDATE_CONVERSATION_STATE: "conversationSentence/UPDATE_CONVERSATION_STATE",
} as const;

/** A section of a book. */
export type SectionPlace = {
  bookCode: string;
  chapterCode: string;
  contentsCode: string;
};

export const actions = {
  getConversationSentences: (params: SectionPlace) => ({
    type: actionTypes.GET_CONVERSATION_SENTENCES,
    payload: { params },
  }),
  getConversations: (params: SectionPlace) => ({
    type: actionTypes.GET_CONVERSATIONS,
    payload: { params },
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
      case actionTypes.CONVERSATION_EXAMS_LOADED:
        return { ...state, exams: action.payload.exams };
      case actionTypes.UPDATE_EXAM_TYPE:
        return { ...state, examType: { ...state.examType, ...action.payload } };
      default:
        return state;
    }
  },
);

export function* saga() {
  yield* takeLatest(actionTypes.GET_CONVERSATION_SENTENCES, safely(loadSentences));
  yield* takeLatest(actionTypes.GET_CONVERSATIONS, safely(loadDialogue));
}

/** Filled through `useKeyed`. */
export const openSentences = {
  actions: { fetchData: actions.getConversationSentences },
  read: (state: RootState) => state.conversationSentence.sentences,
  write: (sentences: ConversationSentenceState["sentences"]) =>
    actions.updateConversationState({ sentences }),
};

function* loadSentences({
  payload: { params },
}: ReturnType<typeof actions.getConversationSentences>) {
  yield* loadKeyed(openSentences, keyOf(params), async () =>
    dataOf(await getConversationItem({ ...params, type: "sentence" })),
  );
}

export const openDialogue = {
  actions: { fetchData: actions.getConversations },
  read: (state: RootState) => state.conversationSentence.conversations,
  write: (conversations: ConversationSentenceState["conversations"]) =>
    actions.updateConversationState({ conversations }),
};

function* loadDialogue({
  payload: { params },
}: ReturnType<typeof actions.getConversations>) {
  yield* loadKeyed(openDialogue, keyOf(params), async () =>
    dataOf(await getConversationItem({ ...params, type: "conversation" })),
  );
}
