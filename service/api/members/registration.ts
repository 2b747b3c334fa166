import { optionalText, text, textOrNumber } from "../../http/fields";
import { post } from "../../http/routes";
import { ok, refuse, type ApiRoute } from "../family";
import type { MemberRow, Profile } from "./accounts";
import { codeExpired, toRegister } from "./codes";
import type { Desk } from "./desk";
import { hashPassword, isFitPassword, passwordLength } from "./passwords";
import { signInAgain } from "./signIn";

const fields = {
  mobile: optionalText,
  password: text,
  country: optionalText,
  countryCode: optionalText,
  name: optionalText,
  birthday: optionalText,
  backupEmail: optionalText,
  education: optionalText,
  occupation: optionalText,
  area: optionalText,
  gender: optionalText,
  isSocialConnect: textOrNumber,
  socialMode: optionalText,
  socialID: optionalText,
  checkCode: optionalText,
};

const isTaiwaneseNumber = (account: string) => /^09\d{8}$/.test(account);

export const registrationRoutes = ({
  store,
  accounts,
  codes,
  signedIn,
}: Desk): ApiRoute[] => [
  post("/member/register", fields, async ({ body }) => {
    const isSocial = Number(body.isSocialConnect) === 1 && body.socialID !== "";
    if (isSocial && !accounts.isProven(body.socialMode, body.socialID)) {
      return refuse(498, signInAgain);
    }
    const mobile = body.mobile.trim();
    if (!isSocial && !mobile) return refuse(498);

    // A password of one blank says that the member signs in through the provider.
    const hasPassword = !isSocial || body.password.trim() !== "";
    if (hasPassword && !isFitPassword(body.password)) return refuse(498, passwordLength);
    const password = hasPassword ? await hashPassword(body.password) : null;

    const profile: Profile = {
      country: body.country,
      country_code: body.countryCode,
      name: body.name,
      birthday: body.birthday,
      backup_email: body.backupEmail,
      education: body.education,
      occupation: body.occupation,
      area: body.area,
      gender: body.gender,
    };

    return store.transaction(() => {
      const known = isSocial ? accounts.byProvider(body.socialMode, body.socialID) : null;
      if (known && !isUnfinished(known)) return { status: 201, results: signedIn(known) };

      const owner = accounts.byMobile(mobile);
      if (owner && owner.uid !== known?.uid) return refuse(499);
      const asksCode = isTaiwaneseNumber(mobile);
      if (asksCode && !codes.usePermit(mobile, toRegister, body.checkCode)) {
        return refuse(498, codeExpired);
      }

      if (known) {
        const finished = {
          ...known,
          ...finish(known, profile),
          mobile: mobile || known.mobile,
        };
        accounts.change(finished);
        return { status: 201, results: signedIn(finished) };
      }
      const { UID, token } = signedIn(
        accounts.add({
          ...profile,
          mobile: mobile || null,
          password,
          social_mode: isSocial ? body.socialMode : "",
          social_id: isSocial ? body.socialID : null,
        }),
      );
      return ok({ UID, token });
    });
  }),
];

/**
 * Whoever comes from a provider is registered at once, with placeholders, while they still fill
 * in the form. The form then arrives as a second registration.
 */
const isUnfinished = (member: MemberRow) => member.birthday === "0";

/** The form fills what is still a placeholder, and nothing else. */
function finish(member: MemberRow, form: Profile): Profile {
  const hasDefaultName = member.name === `${member.social_mode} User`;
  return {
    country: member.country || form.country,
    country_code: member.country ? member.country_code : form.country_code,
    name: hasDefaultName ? form.name : member.name,
    birthday: form.birthday,
    backup_email: member.backup_email || form.backup_email,
    education: member.education || form.education,
    occupation: member.occupation || form.occupation,
    area: member.area || form.area,
    gender: member.gender || form.gender,
  };
}
