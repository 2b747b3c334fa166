import { registerMember } from "@/data/client/members";
import type { SocialMode } from "@/data/client/members";
import { thisPhone } from "@/data/SystemInfoService";
import { createQueue } from "@/platform/queue";
import type { SignedIn } from "../login/enterAs";

type Registration = Omit<
  Parameters<typeof registerMember>[0],
  "mobileType" | "mobileVersion"
>;

/** Tells the service that a member has no password, and signs in through a provider. */
export const noPassword = " ";

/**
 * Sends one registration after the other. A learner from a provider registers twice: first with
 * placeholders, then with the form, which has to come last.
 */
export const inTurn = createQueue();

/** Answers the member or, when the service refuses, null and its reason. */
export async function register(
  form: Registration,
): Promise<{ member: SignedIn; status: number; Msg?: string }> {
  const { status, results, Msg } = await registerMember({ ...form, ...thisPhone() });
  const isMember = status === 200 || status === 201;
  return { member: isMember ? { ...form, ...results } : null, status, Msg };
}

/** Registers a learner from a provider before they have told anything of themselves. */
export const registerWithoutInfo = (
  socialMode: SocialMode,
  socialID: string,
  mobile: string | null,
) =>
  register({
    mobile,
    password: noPassword,
    country: "",
    countryCode: "+886",
    name: `${socialMode} User`,
    birthday: "0",
    backupEmail: "",
    education: "",
    occupation: "",
    area: "",
    gender: "",
    isSocialConnect: 1,
    socialMode,
    socialID,
    checkCode: "",
  });
