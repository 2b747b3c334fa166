import type { Provider } from "@/platform/providerSignIn/types";
import { memberID } from "../member";
import { getToken } from "../storageHelper";
import { orTell, post } from "./request";

/** Through whom a member signs in. */
export type SocialMode = Provider;

/** The phone that a member signs in on. */
export type Phone = {
  /** Maker and model. */
  mobileType: string;
  /** Of the operating system. */
  mobileVersion: string;
};

/** What a member tells of themselves. */
export type MemberProfile = {
  name: string;
  /** "1990/1/5"; "0" was never given. */
  birthday: string;
  backupEmail: string;
  education: string;
  occupation: string;
  area: string;
  gender: string;
};

export type Member = MemberProfile & {
  /**
   * Letters, digits and _-.@= only, since it names the member's file. A member whose id has any
   * other character can't sign in.
   */
  UID: string;
  token: string;
  /** The account: a phone number or an e-mail address. */
  mobile: string;
  country: string;
  /** "+886" */
  countryCode: string;
  /** The same as `backupEmail`. */
  backup_email: string;
  socialMode: SocialMode | "";
};

const aMember = { form: "record" } as const;

/** 200: the member. 498, 499: wrong account or password. Others: `Msg` is shown. */
export const signIn = (
  profile: { mobile: string; password: string } & Phone,
  onFail: () => void,
) =>
  orTell(post<Member>("signIn", "/member/signIn", profile, { profile }, aMember), onFail);

/** 200: the member. 201: nobody is linked to this account. Others: `Msg` is shown. */
export const signInSocial = (
  data: { socialMode: SocialMode; socialID: string } & Phone,
  onFail: () => void,
) =>
  orTell(
    post<Member>("signInSocial", "/member/signInSocial", data, { data }, aMember),
    onFail,
  );

/**
 * `checkCode` proves the number once more; it is empty for an account that needs no code.
 * 200: `UID` and `token`. 201: the member, who existed already. 499: the account is in use.
 */
export const registerMember = (
  data: MemberProfile &
    Phone & {
      mobile: string | null;
      password: string;
      country: string;
      countryCode: string;
      /** 1 with an account of a provider. */
      isSocialConnect: 0 | 1;
      socialMode: SocialMode | "";
      socialID: string;
      checkCode: string;
    },
) =>
  post<Pick<Member, "UID" | "token"> & Partial<Member>>(
    "registerMember",
    "/member/register",
    data,
    { data },
    aMember,
  );

/**
 * Sends a code to a mobile number. 200: sent.
 * `mode` "0" is for a registration. 201: the member, who existed already. 499: the number is in use.
 * `mode` "1" is for a new password. 497: no such member. 498: `Msg` is shown.
 */
export const sendSMS = (
  message:
    { phone: string; mode: "0"; socialID: string | null } | { phone: string; mode: "1" },
) => post<Member>("sendSMS", "/sms/send", message, { message });

/** 200: right. 498: expired, or `Msg` says what else. 499: wrong. */
export const checkSMS = (message: { phone: string; checkCode: string }) =>
  post<null>("checkSMS", "/sms/check", message, { message });

/** 200: done. 498: `checkCode` was not checked for the number, `Msg` is shown. 499: no such member. */
export const resetPassword = (data: {
  mobile: string;
  password: string;
  checkCode: string;
}) => post<null>("resetPassword", "/member/resetPassword", data);

/** 200: saved. 499: failed. */
export const updateMember = (data: { UID: string } & MemberProfile) =>
  post<null>("updateMember", "/member/updateInfo", data);

/** 200: changed. 201: the old password is wrong. 499: no such member. */
export const updatePassword = (data: {
  UID: string;
  oldPassword: string;
  newPassword: string;
}) => post<null>("updatePassword", "/member/updatePassword", data);

/** Deletes the account of the member who is signed in. 200: deleted. */
export async function deleteMember() {
  const UID = memberID();
  const token = await getToken();
  if (!UID || !token) throw new Error("no member is signed in");
  return post<null>("deleteMember", "/member/reset", { UID }, {}, { token });
}
