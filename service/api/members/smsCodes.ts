import { oneOf, optionalText, text } from "../../http/fields";
import { get, post, type Route } from "../../http/routes";
import { ok, refuse, type ApiRoute } from "../family";
import { tooManyCodes, toRegister, toResetPassword } from "./codes";
import type { Desk } from "./desk";

export const smsRoutes = ({ accounts, codes, signedIn }: Desk): ApiRoute[] => [
  post(
    "/sms/send",
    { phone: text, mode: oneOf(toRegister, toResetPassword), socialID: optionalText },
    ({ body: { phone, mode, socialID } }) => {
      const mobile = localNumber(phone);
      if (!mobile) return refuse(498, "請輸入正確的手機號碼。");

      const member = accounts.byMobile(mobile);
      if (mode === toRegister && member) {
        const isOwner =
          member.social_id === socialID &&
          accounts.isProven(member.social_mode, socialID);
        return isOwner ? { status: 201, results: signedIn(member) } : refuse(499);
      }
      if (mode === toResetPassword) {
        if (!member) return refuse(497);
        if (!member.password) return refuse(498, signsInThrough(member.social_mode));
      }
      if (codes.isBlocked(mobile)) return refuse(498, tooManyCodes);
      codes.send(mobile, mode);
      return ok();
    },
  ),

  post("/sms/check", { checkCode: text, phone: text }, ({ body }) => {
    const mobile = localNumber(body.phone) ?? "";
    if (codes.isBlocked(mobile)) return refuse(498, tooManyCodes);
    const verdict = codes.check(mobile, body.checkCode);
    if (verdict === "right") return ok();
    return refuse(verdict === "expired" ? 498 : 499);
  }),
];

export const smsControls = ({ codes }: Desk): Route<unknown>[] => [
  get("/sms/:phone", ({ params }) => {
    const sent = codes.last(localNumber(params.phone) ?? params.phone);
    return sent && { code: sent.code };
  }),
];

const signsInThrough = (provider: string) =>
  `此帳號以 ${provider} 登入，沒有密碼可以重設。請改用 ${provider} 登入。`;

/** "886912345678" is the account "0912345678". */
function localNumber(phone: string): string | null {
  const [, digits] = /^886(9\d{8})$/.exec(phone) ?? [];
  return digits ? `0${digits}` : null;
}
