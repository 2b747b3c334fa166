import type { Store } from "../../store";
import type { Clock } from "../family";
import { Accounts, type MemberRow } from "./accounts";
import { Codes } from "./codes";
import { SignInGuard } from "./signInGuard";

/** What the routes of this family share. */
export type Desk = ReturnType<typeof openDesk>;

export function openDesk(store: Store, now: Clock) {
  const accounts = new Accounts(store, now);
  return {
    store,
    accounts,
    codes: new Codes(store, now),
    guard: new SignInGuard(store, now),

    /** The member as the app knows them. Only for callers who have proven who they are. */
    signedIn: (member: MemberRow) => ({
      UID: member.uid,
      token: accounts.newToken(member.uid),
      mobile: member.mobile ?? "",
      country: member.country,
      countryCode: member.country_code,
      name: member.name,
      birthday: member.birthday,
      backupEmail: member.backup_email,
      backup_email: member.backup_email,
      education: member.education,
      occupation: member.occupation,
      area: member.area,
      gender: member.gender,
      socialMode: member.social_mode,
    }),
  };
}
