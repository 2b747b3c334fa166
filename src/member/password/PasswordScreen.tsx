import { useState } from "react";
import { goTo } from "@/kit/navigation";
import { updatePassword } from "@/data/client/members";
import { memberID } from "@/data/member";
import { readMemberProfile } from "@/data/memberProfile";
import { setToken } from "@/data/storageHelper";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { AudioFloatButton } from "@/shared/playerButton/AudioFloatButton";
import { AccountPage } from "../form/AccountPage";
import { PasswordInput } from "../form/PasswordInput";
import { SubmitButton } from "../form/SubmitButton";
import { useSubmit } from "../form/useSubmit";
import { useTell } from "../form/useTell";
import { signInWith, useEarlierTry } from "../login/useEarlierTry";
import { useBackMember } from "../useBackMember";
import { findPasswordFault, NewPasswordFields } from "./NewPasswordFields";

/** Members who know their password choose another. */
export function PasswordScreen() {
  const { translations } = useTranslate();
  const back = useBackMember();
  const { warn, unexpected } = useTell();
  const { isBusy, submit } = useSubmit();
  const { send, memberAfterAll } = useEarlierTry();
  const [oldPassword, setOldPassword] = useState("");
  const [newPassword, setNewPassword] = useState("");
  const [again, setAgain] = useState("");

  const save = () => {
    const fault = findPasswordFault(newPassword, again);
    if (fault) return warn(translations[fault]);
    submit(
      () => send(change),
      ({ isDone, status, Msg }) => {
        if (isDone) goTo("Member");
        else if (status === 201) warn(translations["Alert.Content.Password3"]);
        else if (status === 499) warn(translations["Alert.Content.Password4"]);
        else warn(Msg || unexpected);
      },
    );
  };

  const change = async () => {
    const UID = memberID() ?? "";
    const { mobile = "" } = (await readMemberProfile()) ?? {};
    const answer = await updatePassword({ UID, oldPassword, newPassword });
    const isChanged = answer.status === 200;
    // A new password ends every sign-in, this phone's as well.
    const member = isChanged
      ? await signInWith(mobile, newPassword)
      : await memberAfterAll(mobile, newPassword);
    // By then another learner may use the phone.
    if (member && memberID() === UID) setToken(member.token);
    return { ...answer, isDone: isChanged || member !== null };
  };

  return (
    <AccountPage
      title={translations["Common.Member.ResetPassword"]}
      isBusy={isBusy}
      onBack={back}
      popup={<AudioFloatButton />}
    >
      <PasswordInput
        placeholder={translations["Common.Member.OldPassword"]}
        autoComplete="current-password"
        value={oldPassword}
        onChangeText={setOldPassword}
      />
      <NewPasswordFields
        newPassword={newPassword}
        setNewPassword={setNewPassword}
        again={again}
        setAgain={setAgain}
      />
      <SubmitButton text={translations["Alert.Title.Check"]} onPress={save} />
    </AccountPage>
  );
}
