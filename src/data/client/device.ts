import { memberID } from "../member";
import { orTell, post, request } from "./request";

/** The device now belongs to this member. A failure goes unnoticed: the next start tries again. */
export const registerToken = (data: { memberUID: string; deviceToken: string }) =>
  orTell(post<null>("registerToken", "/device/register", data), () => {});

/** Reports a step to the service, where the app's makers look for faults. Never fails. */
export function addLogs(data: { endpoint: string; request_body: string }) {
  const body = { member_uid: memberID(), ...data };
  const sent = { method: "POST", path: "/api/api_log", body } as const;
  return orTell(request<null>("addLogs", sent, { data }), () => {});
}

/** Gives the function that reports the steps of one task, each by its name and a note. */
export const stepsOf = (task: string) => (step: string, note: string) =>
  void addLogs({ endpoint: `${task}_${step}`, request_body: note });
