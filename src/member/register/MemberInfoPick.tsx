import { useParams } from "@/kit/useParams";
import type { SocialMode } from "@/data/client/members";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { AccountPage } from "../form/AccountPage";
import { ProfileFields } from "../form/ProfileFields";
import { asksRegion, findFault, useProfileForm } from "../form/profileForm";
import { SubmitButton } from "../form/SubmitButton";
import { useSubmit } from "../form/useSubmit";
import { useTell } from "../form/useTell";
import { keepTold } from "../login/enterAs";
import { useLoginSuccess } from "../login/useLoginSuccess";
import { useEarlierTry } from "../login/useEarlierTry";
import { inTurn, register } from "./registration";

/** The second half of a registration: what the member tells of themselves. */
export function MemberInfoPick() {
  const { username, password, checkCode, country, countryCode, socialID, socialMode } =
    useParams<"MemberInfoPick">();
  const { translations } = useTranslate();
  const { warn } = useTell();
  const { isBusy, submit } = useSubmit();
  const loginSuccess = useLoginSuccess();
  const { send, memberAfterAll } = useEarlierTry();
  const { profile, change } = useProfileForm();
  const hasRegion = asksRegion(countryCode);

  const submitForm = () => {
    const fault = findFault(profile, hasRegion);
    if (fault) return warn(translations[fault]);
    submit(
      () => inTurn(sendForm),
      ({ member, status, Msg }) => {
        if (member) return loginSuccess(member, username);
        if (status === 499) return warn(translations["Alert.Content.MemberInfo8"]);
        warn(Msg || translations["Alert.Content.SMSDateError"]);
      },
    );
  };

  const sendForm = async () => {
    const form = {
      mobile: username,
      password,
      country,
      countryCode,
      ...profile,
      area: hasRegion ? profile.area : country,
      isSocialConnect: socialID ? 1 : 0,
      socialMode: socialID ? (socialMode as SocialMode) : "",
      socialID: socialID ?? "",
      checkCode,
    } as const;
    const answer = await send(() => register(form));
    const member = answer.member ?? (await memberAfterAll(username, password));
    await keepTold(member, username);
    return { ...answer, member };
  };

  return (
    <AccountPage
      title={translations["Login.MemberInfo.MemberInfoTitle"]}
      note={translations["Login.MemberInfo.DescribeTitle"]}
      isBusy={isBusy}
    >
      <ProfileFields profile={profile} change={change} hasRegion={hasRegion} />
      <SubmitButton
        text={translations["Login.MemberInfo.RegisterBtn"]}
        onPress={submitForm}
      />
    </AccountPage>
  );
}
