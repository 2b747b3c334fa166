import { useState } from "react";
import { replaceWith } from "@/kit/navigation";
import { useParams } from "@/kit/useParams";
import repeated from "@/assets/screen/Landing/loading_icon_password_outline.png";
import { resetPassword } from "@/data/client/members";
import { useTranslate } from "@/i18n/LocalizationProvider";
import imageAssets from "@/widgets/imageAssets";
import { showToast } from "@/widgets/Toast";
import { AccountPage } from "../form/AccountPage";
import { AnimatedTextInputWithIcon } from "../form/AnimatedTextInputWithIcon";
import { SubmitButton } from "../form/SubmitButton";
import { useSubmit } from "../form/useSubmit";
import { useTell } from "../form/useTell";

/** A new password for whoever has proven the number. */
export function ResetPasswordScreen() {
  const { username } = useParams<"ResetPassword">();
  const { translations } = useTranslate();
  const { warn, unexpected } = useTell();
  const { isBusy, submit } = useSubmit();
  const [newPassword, setNewPassword] = useState("");
  const [again, setAgain] = useState("");

  const submitResetPassword = () => {
    const password = newPassword.trim();
    if (password.length < 8) return warn(translations["Alert.Content.Password1"]);
    if (password !== again.trim()) return warn(translations["Alert.Content.Password2"]);
    submit(async () => {
      const { status, Msg } = await resetPassword({ mobile: username, password });
      if (status === 200) {
        replaceWith("MemberLogin", { isAppDBDownloaded: true });
        showToast(translations["Alert.Content.ForgotContent3"]);
      } else if (status === 499) warn(translations["Alert.Content.Password4"]);
      else warn(Msg || unexpected);
    });
  };

  return (
    <AccountPage title={translations["Common.Member.ResetPassword"]} isBusy={isBusy}>
      <AnimatedTextInputWithIcon
        iconSource={imageAssets.screen.landing.password}
        placeholder={translations["Common.Member.NewPassword"]}
        secureTextEntry
        autoComplete="new-password"
        maxLength={20}
        value={newPassword}
        onChangeText={setNewPassword}
      />
      <AnimatedTextInputWithIcon
        iconSource={repeated}
        placeholder={translations["Common.Member.AgainPassword"]}
        secureTextEntry
        autoComplete="new-password"
        maxLength={20}
        value={again}
        onChangeText={setAgain}
      />
      <SubmitButton
        text={translations["Alert.Title.Check"]}
        onPress={submitResetPassword}
      />
    </AccountPage>
  );
}
