import { optionalText, text } from "../../http/fields";
import { post } from "../../http/routes";
import { ok, refuse, type ApiRoute } from "../family";
import { codeExpired, toResetPassword } from "./codes";
import type { Desk } from "./desk";
import { hashPassword, isFitPassword, passwordLength } from "./passwords";
import { tooManyTries } from "./signIn";

export const profileRoutes = ({ accounts, codes, guard }: Desk): ApiRoute[] => [
  post(
    "/member/updateInfo",
    {
      UID: text,
      name: optionalText,
      birthday: optionalText,
      backupEmail: optionalText,
      education: optionalText,
      occupation: optionalText,
      area: optionalText,
      gender: optionalText,
    },
    ({ body: { UID, backupEmail, ...profile } }) => {
      const member = accounts.byUid(UID);
      if (!member) return refuse(499);
      accounts.change({ ...member, ...profile, backup_email: backupEmail });
      return ok();
    },
  ),

  post(
    "/member/updatePassword",
    { UID: text, oldPassword: text, newPassword: text },
    async ({ body: { UID, oldPassword, newPassword } }) => {
      const member = accounts.byUid(UID);
      if (!member) return refuse(499);
      const verdict = await guard.judge(member.uid, oldPassword, member.password);
      if (verdict === "blocked") return refuse(429, tooManyTries);
      if (verdict === "wrong") return refuse(201);
      if (!isFitPassword(newPassword)) return refuse(498, passwordLength);

      accounts.changePassword(member.uid, await hashPassword(newPassword));
      return ok();
    },
  ),

  post(
    "/member/resetPassword",
    { mobile: text, password: text, checkCode: text },
    async ({ body: { mobile, password, checkCode } }) => {
      if (!isFitPassword(password)) return refuse(498, passwordLength);
      const hash = await hashPassword(password);

      const member = accounts.byMobile(mobile);
      if (!member) return refuse(499);
      if (!codes.usePermit(mobile, toResetPassword, checkCode)) {
        return refuse(498, codeExpired);
      }
      accounts.changePassword(member.uid, hash);
      guard.forget(mobile);
      return ok();
    },
  ),

  // Deletes the account.
  {
    signedBy: "member",
    ...post("/member/reset", { UID: text }, ({ body: { UID }, bearer }) => {
      if (accounts.wasDeletedBy(UID, bearer)) return ok();
      if (!accounts.ownsToken(UID, bearer)) return refuse(499);
      accounts.delete(UID, bearer);
      return ok();
    }),
  },
];
