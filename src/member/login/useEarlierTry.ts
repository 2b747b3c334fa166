import { useRef } from "react";
import { signIn } from "@/data/client/members";
import type { Member } from "@/data/client/members";
import { thisPhone } from "@/data/SystemInfoService";

/**
 * The service may have done its work, and still the learner has to try again: the answer got lost, or the
 * phone failed at what comes next. The next try is then refused, though all is as the learner wants it:
 * whether they can sign in tells.
 */
export function useEarlierTry() {
  const mayHaveWorked = useRef(false);

  return {
    /** Sends a request, and keeps in mind that it was not refused. */
    send: async <Answer extends { status: number }>(
      ask: () => Promise<Answer>,
    ): Promise<Answer> => {
      try {
        const answer = await ask();
        if (answer.status === 200) mayHaveWorked.current = true;
        return answer;
      } catch (error) {
        mayHaveWorked.current = true;
        throw error;
      }
    },
    /** For a refusal: the member, if an earlier try had worked after all. */
    memberAfterAll: async (mobile: string, password: string): Promise<Member | null> =>
      mayHaveWorked.current ? signInWith(mobile, password) : null,
  };
}

/** Null for a refusal. Fails without an answer. */
export async function signInWith(
  mobile: string,
  password: string,
): Promise<Member | null> {
  const answer = await signIn({ mobile, password, ...thisPhone() }, () => {
    throw new Error("no answer to a sign-in");
  });
  return answer?.status === 200 ? answer.results : null;
}
