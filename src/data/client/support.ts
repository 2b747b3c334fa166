import type { LangKey } from "@/i18n/languages";
import { address } from "./exchange";
import type { FormFile } from "@/platform/upload/types";
import { get, post, submit } from "./request";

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

/** 200: the photos' addresses, in order. `mainID` is "0" for a new thread. */
export const sendSupportUpload = (
  memberUID: string,
  mainID: string,
  photos: FormFile[],
) =>
  submit<string[]>("sendSupportUpload", "/member/qa/sendSupportUpload", [
    ["memberUID", memberUID],
    ["mainID", mainID],
    ...photos.map((photo): [string, FormFile] => ["files[]", photo]),
  ]);

/** 200: taken. The fields are sent in the order in which they stand. */
export const sendSupportTicket = (fields: {
  memberUID: string;
  title: string;
  appVersion: string;
  mobileType: string;
  mobileVersion: string;
  questions: string;
  /** Only of a reply. */
  mainID?: string;
  /** Only with photos. */
  imagesURL?: string;
}) =>
  submit<Pick<SupportTicket, "id" | "questionsTime">>(
    "sendSupportTicket",
    "/member/qa/sendSupportTicket",
    Object.entries(fields),
  );

/** 200: closed. */
export const sendSupportClose = (id: number) =>
  submit<null>("sendSupportClose", "/member/qa/sendSupportClose", [["id", String(id)]]);

export const getQnaApi = ({ lang }: { lang: LangKey }) =>
  get<{ qna: HelpTopic[] }>(
    "getQnaApi",
    address`/qa/indexForApp?lang=${lang}`,
    { qna: [{ topic: "record", data: "list" }] },
    { lang },
  );
