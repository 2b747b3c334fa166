import { useRef } from "react";
import { signIn } from "@/data/client/members";
import type { Member } from "@/data/client/members";
import { thisPhone } from "@/data/SystemInfoService";

/**
 * For what the service does only once, such as a registration. The first try may have worked
 * although the learner has to try again: its answer got lost, or the phone failed at the next step.
 * The service then refuses the second try. If the learner can sign in, the first one worked.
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
