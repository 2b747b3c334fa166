import repeated from "@/assets/screen/Landing/loading_icon_password_outline.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import type { TextKey } from "@/i18n/texts/types";
import { PasswordInput } from "../form/PasswordInput";
import { shortestPassword } from "../form/shortestPassword";

type Props = {
  newPassword: string;
  setNewPassword: (password: string) => void;
  again: string;
  setAgain: (password: string) => void;
  /** Of the first field. */
  iconSource?: number;
};

/** A new password is typed twice. */
export function NewPasswordFields({
  newPassword,
  setNewPassword,
  again,
  setAgain,
  iconSource = repeated,
}: Props) {
  const { translations } = useTranslate();

  return (
    <>
      <PasswordInput
        iconSource={iconSource}
        placeholder={translations["Common.Member.NewPassword"]}
        autoComplete="new-password"
        value={newPassword}
        onChangeText={setNewPassword}
      />
      <PasswordInput
        iconSource={repeated}
        placeholder={translations["Common.Member.AgainPassword"]}
        autoComplete="new-password"
        value={again}
        onChangeText={setAgain}
      />
    </>
  );
}

/** Blanks around a password don't count. */
export function findPasswordFault(password: string, again: string): TextKey | null {
  if (password.trim().length < shortestPassword) return "Alert.Content.Password1";
  return password.trim() === again.trim() ? null : "Alert.Content.Password2";
}
