import { useTranslate } from "@/i18n/LocalizationProvider";
import { showAlert } from "@/platform/alert";

/** Tells what is still missing in a form. */
export function useRemark() {
  const { translations } = useTranslate();

  return (message: string) =>
    showAlert({
      title: translations["MyWord.NewMyWordsBookScreen.Alert"],
      message,
      buttons: [{ text: translations["MyWord.NewMyWordsBookScreen.Confirm"] }],
      cancelable: true,
    });
}
