import { text } from "../../http/fields";
import { post } from "../../http/routes";
import { ok, refuse, type ApiRoute } from "../family";
import type { Desk } from "./desk";

export const signInAgain = "登入已逾時，請重新登入。";
export const tooManyTries = "密碼錯誤次數過多，請於 15 分鐘後再試。";

export const signInRoutes = ({ accounts, guard, signedIn }: Desk): ApiRoute[] => [
  post("/member/signIn", { mobile: text, password: text }, async ({ body }) => {
    const mobile = body.mobile.trim();
    const member = accounts.byMobile(mobile);
    const verdict = await guard.judge(mobile, body.password, member?.password);
    if (verdict === "blocked") return refuse(429, tooManyTries);
    return member && verdict === "right" ? ok(signedIn(member)) : refuse(499);
  }),

  post("/member/signInSocial", { socialMode: text, socialID: text }, ({ body }) => {
    if (!accounts.isProven(body.socialMode, body.socialID)) {
      return refuse(498, signInAgain);
    }
    const member = accounts.byProvider(body.socialMode, body.socialID);
    return member ? ok(signedIn(member)) : refuse(201);
  }),
];
