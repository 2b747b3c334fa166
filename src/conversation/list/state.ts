import { takeLatest } from "typed-redux-saga";
import { loadKeyed, nothingHeld } from "@/kit/keyed";
import type { Keyed } from "@/kit/keyed";
import { keyOf } from "@/kit/keyedSlice";
import { mergeReducer, safely } from "@/kit/slice";
import type { ActionOf } from "@/kit/slice";
import type { RootState } from "@/kit/store";
import { getConversationItem, getSentenceExam } from "@/data/client/conversation";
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
  exams: Keyed<SentenceExamQuestion[]>;
  /** Which questions the sentence exam asks. */
  examType: { listening: boolean; reading: boolean };
};

const initialState: ConversationSentenceState = {
  sentences: nothingHeld,
  conversations: nothingHeld,
  exams: nothingHeld,
  examType: { listening: true, reading: true },
};

export const actionTypes = {
  GET_CONVERSATION_SENTENCES: "conversationSentence/GET_CONVERSATION_SENTENCES",
  GET_CONVERSATIONS: "conversationSentence/GET_CONVERSATIONS",
  GET_SENTENCE_EXAMS: "conversationSentence/GET_SENTENCE_EXAMS",
  UPDATE_EXAM_TYPE: "conversationSentence/UPDATE_EXAM_TYPE",
  UPDATE_CONVERSATION_STATE: "conversationSentence/UPDATE_CONVERSATION_STATE",
} as const;

/** A section of a book. */
export type SectionPlace = {
  bookCode: string;
  chapterCode: string;
  contentsCode: string;
};

/** Section codes differ through the whole book: an exam is asked for without its chapter. */
export type ExamPlace = Omit<SectionPlace, "chapterCode">;

export const actions = {
  getConversationSentences: (params: SectionPlace) => ({
    type: actionTypes.GET_CONVERSATION_SENTENCES,
    payload: { params },
  }),
  getConversations: (params: SectionPlace) => ({
    type: actionTypes.GET_CONVERSATIONS,
    payload: { params },
  }),
  getSentenceExams: (params: ExamPlace) => ({
    type: actionTypes.GET_SENTENCE_EXAMS,
    payload: { params },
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
  (state, action: ActionOf<typeof actions>) =>
    action.type === actionTypes.UPDATE_EXAM_TYPE
      ? { ...state, examType: { ...state.examType, ...action.payload } }
      : state,
);

export function* saga() {
  yield* takeLatest(actionTypes.GET_CONVERSATION_SENTENCES, safely(loadSentences));
  yield* takeLatest(actionTypes.GET_CONVERSATIONS, safely(loadDialogue));
  yield* takeLatest(actionTypes.GET_SENTENCE_EXAMS, safely(loadExams));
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

export const openExams = {
  read: (state: RootState) => state.conversationSentence.exams,
  write: (exams: ConversationSentenceState["exams"]) =>
    actions.updateConversationState({ exams }),
};

function* loadExams({
  payload: { params },
}: ReturnType<typeof actions.getSentenceExams>) {
  yield* loadKeyed(openExams, keyOf(params), async () =>
    questionsOf(dataOf(await getSentenceExam(params))),
  );
}

/** Each sentence can be read, and heard. */
const questionsOf = (items: SentenceExamItem[]): SentenceExamQuestion[] =>
  items
    .filter(({ words }) => words?.length > 0)
    .flatMap((item) => [
      { ...item, type: "reading" },
      { ...item, type: "listening" },
    ]);
