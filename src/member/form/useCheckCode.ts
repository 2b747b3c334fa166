import { checkSMS } from "@/data/client/members";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { withCountry } from "./mobileNumber";
import { useTell } from "./useTell";

/** Answers whether the code proves the number. If not, the learner is told why. */
export function useCheckCode() {
  const { translations } = useTranslate();
  const { warn, unexpected } = useTell();

  return async (number: string, checkCode: string): Promise<boolean> => {
    const { status, Msg } = await checkSMS({ checkCode, phone: withCountry(number) });
    if (status === 498) warn(Msg || translations["Alert.Content.SMSDateError"]);
    else if (status === 499) warn(translations["Alert.Content.SMSError"]);
    else if (status !== 200) warn(Msg || unexpected);
    return status === 200;
  };
}
