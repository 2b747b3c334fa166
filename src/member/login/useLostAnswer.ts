import { useRef } from "react";
import { signIn } from "@/data/client/members";
import type { Member } from "@/data/client/members";
import { thisPhone } from "@/data/SystemInfoService";

/**
 * An answer can get lost after the service has done its work. The next try is then refused, though all is
 * as the learner wants it: whether they can sign in tells.
 */
export function useLostAnswer() {
  const wasLost = useRef(false);

  return {
    /** Sends a request, and keeps in mind that no answer came. */
    send: async <Answer>(ask: () => Promise<Answer>): Promise<Answer> => {
      try {
        return await ask();
      } catch (error) {
        wasLost.current = true;
        throw error;
      }
    },
    /** For a refusal: the member, if an earlier try had worked after all. */
    memberAfterAll: async (mobile: string, password: string): Promise<Member | null> =>
      wasLost.current ? signInWith(mobile, password) : null,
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
