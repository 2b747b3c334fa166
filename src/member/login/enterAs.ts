import { actions as user } from "@/kit/slices/user";
import type { AppDispatch } from "@/kit/store";
import type { Member } from "@/data/client/members";
import { switchToMember } from "@/data/userContext";

/** A member as the answer to a sign-in or a registration tells of them. */
export type SignedIn = Partial<Omit<Member, "mobile">> | null;

/**
 * Makes the member the one who is signed in. `account` is what they sign in with. Fails when anything
 * is missing: the learner then goes on as before.
 */
export async function enterAs(
  dispatch: AppDispatch,
  member: SignedIn,
  account: string | null | undefined,
) {
  const { UID, token, backup_email, backupEmail, ...profile } = member ?? {};
  if (!UID || !token) throw new Error("a sign-in without credentials");
  await switchToMember(UID, token, {
    ...profile,
    mobile: account?.trim() ?? "",
    backup_email: backupEmail ?? backup_email,
  });
  dispatch(user.fetchUserInfo());
}
