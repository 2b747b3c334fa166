import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";

/** What a form says when it can't go on. */
export function useTell() {
  const { translations } = useTranslate();
  const alert = useAlert();

  return {
    /** Something in the form is to be mended, or the service refuses it. */
    warn: (content: string) =>
      alert({ title: translations["Alert.Title.Warn"], content }),
    tellError: (content: string) =>
      alert({ title: translations["Alert.Title.Error"], content }),
    /** For a refusal that has no words of its own. */
    unexpected: translations["Alert.Content.QRScanner1"],
  };
}
