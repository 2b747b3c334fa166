import type { LangKey } from "@/i18n/languages";
import { address } from "./exchange";
import { get, post } from "./request";

/** A message of the member to the customer service, with the reply. */
export type SupportTicket = {
  id: number;
  /** 0 begins a thread; the others name the thread's first message. */
  mainID: number;
  title: string;
  questions: string;
  /** Milliseconds since 1970, like the reply's. */
  questionsTime: number;
  /** HTML; null until there is a reply. */
  report: string | null;
  reportTime: number;
  isReport: 0 | 1;
  /** On a thread's first message: the thread is closed. */
  isDone: 0 | 1;
  /** Addresses joined by "|". */
  imagesURL: string | null;
};

export type HelpQuestion = {
  id: string;
  question: string;
  /** HTML. */
  answer: string;
};
export type HelpTopic = { topic: { id: string; name: string }; data: HelpQuestion[] };

/** 200: all messages of the member. It runs at the start, so it gives up early. */
export const querySupportMember = (data: { memberUID: string }) =>
  post<SupportTicket[]>(
    "querySupportMember",
    "/member/qa/querySupportMember",
    data,
    { data },
    { timeLimit: 3000, form: "list" },
  );

export const getQnaApi = ({ lang }: { lang: LangKey }) =>
  get<{ qna: HelpTopic[] }>(
    "getQnaApi",
    address`/qa/indexForApp?lang=${lang}`,
    { qna: [{ topic: "record", data: "list" }] },
    { lang },
  );
