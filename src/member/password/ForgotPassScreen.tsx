import { useState } from "react";
import { goTo } from "@/kit/navigation";
import { sendSMS } from "@/data/client/members";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { AccountPage } from "../form/AccountPage";
import { isMobileNumber, withCountry } from "../form/mobileNumber";
import { MobileRows } from "../form/MobileRows";
import { SmsInfoPopup } from "../form/SmsInfoPopup";
import { SubmitButton } from "../form/SubmitButton";
import { useCheckCode } from "../form/useCheckCode";
import { useSmsCountDown } from "../form/useSmsCountDown";
import { useSubmit } from "../form/useSubmit";
import { useTell } from "../form/useTell";

/** Whoever has forgotten the password proves that the number is theirs. */
export function ForgotPassScreen() {
  const { translations } = useTranslate();
  const { warn, unexpected } = useTell();
  const { isBusy, submit } = useSubmit();
  const { canSend, sendLabel, smsCountDownTimer } = useSmsCountDown();
  const checkSMSCode = useCheckCode();
  const [number, setNumber] = useState("");
  const [code, setCode] = useState("");
  const [isHelpOpen, setIsHelpOpen] = useState(false);

  const sendSMSCheckCode = () => {
    if (!canSend) return;
    if (!isMobileNumber(number))
      return warn(translations["Alert.Content.ForgotContent1"]);
    submit(
      () => sendSMS({ phone: withCountry(number), mode: "1" }),
      ({ status, Msg }) => {
        if (status === 200) smsCountDownTimer();
        else if (status === 497) warn(translations["Alert.Content.ForgotContent2"]);
        else warn(Msg || unexpected);
      },
    );
  };

  const submitCheckSMSCode = () => {
    if (!isMobileNumber(number))
      return warn(translations["Alert.Content.ForgotContent1"]);
    const checkCode = code.trim();
    if (checkCode.length !== 4) return warn(translations["Alert.Content.SMSError"]);
    submit(
      () => checkSMSCode(number, checkCode),
      (isProven) => {
        if (!isProven) return;
        const username = number.trim();
        goTo("ResetPassword", { username, checkCode, isAppDBDownloaded: true });
      },
    );
  };

  return (
    <AccountPage
      title={translations["Common.Member.ForgotPassword"]}
      isBusy={isBusy}
      popup={<SmsInfoPopup open={isHelpOpen} onClose={() => setIsHelpOpen(false)} />}
    >
      <MobileRows
        {...{ number, setNumber, sendLabel, code, setCode }}
        onSend={sendSMSCheckCode}
        onHelp={() => setIsHelpOpen(true)}
      />
      <SubmitButton
        text={translations["Alert.Title.Check"]}
        onPress={submitCheckSMSCode}
      />
    </AccountPage>
  );
}
