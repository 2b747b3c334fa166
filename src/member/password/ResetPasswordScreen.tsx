import { useState } from "react";
import { usePage } from "@/kit/page";
import { useParams } from "@/kit/useParams";
import { resetPassword } from "@/data/client/members";
import { useTranslate } from "@/i18n/LocalizationProvider";
import imageAssets from "@/widgets/imageAssets";
import { showToast } from "@/widgets/Toast";
import { AccountPage } from "../form/AccountPage";
import { SubmitButton } from "../form/SubmitButton";
import { useSubmit } from "../form/useSubmit";
import { useTell } from "../form/useTell";
import { useEarlierTry } from "../login/useEarlierTry";
import { findPasswordFault, NewPasswordFields } from "./NewPasswordFields";

/** A new password for whoever has proven the number. */
export function ResetPasswordScreen() {
  const { replaceWith } = usePage();
  const { username, checkCode } = useParams<"ResetPassword">();
  const { translations } = useTranslate();
  const { warn, unexpected } = useTell();
  const { isBusy, submit } = useSubmit();
  const { send, memberAfterAll } = useEarlierTry();
  const [newPassword, setNewPassword] = useState("");
  const [again, setAgain] = useState("");

  const submitResetPassword = () => {
    const fault = findPasswordFault(newPassword, again);
    if (fault) return warn(translations[fault]);
    const password = newPassword.trim();
    submit(
      async () => {
        const answer = await send(() =>
          resetPassword({ mobile: username, password, checkCode }),
        );
        const isDone =
          answer.status === 200 || !!(await memberAfterAll(username, password));
        return { ...answer, isDone };
      },
      ({ isDone, status, Msg }) => {
        if (isDone) {
          replaceWith("MemberLogin", { isAppDBDownloaded: true });
          showToast(translations["Alert.Content.ForgotContent3"]);
        } else if (status === 499) warn(translations["Alert.Content.Password4"]);
        else warn(Msg || unexpected);
      },
    );
  };

  return (
    <AccountPage title={translations["Common.Member.ResetPassword"]} isBusy={isBusy}>
      <NewPasswordFields
        iconSource={imageAssets.screen.landing.password}
        newPassword={newPassword}
        setNewPassword={setNewPassword}
        again={again}
        setAgain={setAgain}
      />
      <SubmitButton
        text={translations["Alert.Title.Check"]}
        onPress={submitResetPassword}
      />
    </AccountPage>
  );
}
