import { useTranslate } from "@/i18n/LocalizationProvider";
import { showAlert } from "@/platform/alert";

/** Asks before something is gone for good. */
export function useDeleteQuestion() {
  const { translations } = useTranslate();

  return (title: string, message: string, onConfirm: () => void) =>
    showAlert({
      title,
      message,
      buttons: [
        { text: translations["MyWord.BookScreen.Cancel"], style: "cancel" },
        {
          text: translations["MyWord.BookScreen.Delete"],
          style: "destructive",
          onPress: onConfirm,
        },
      ],
      cancelable: true,
    });
}
