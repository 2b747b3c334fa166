import { showAlert } from "@/platform/alert";
import { useTranslate } from "./LocalizationProvider";

export type AlertRequest = {
  title?: string;
  content?: string;
  positiveButtonText?: string;
  negativeButtonText?: string;
  confirmPress?: () => void;
  /** Left out: one button. Given, even as null: a cancel button as well. */
  cancelPress?: (() => void) | null;
  cancelable?: boolean;
};

export function useAlert(): (request: AlertRequest) => void {
  const { translations } = useTranslate();

  return (request) => {
    const {
      title = "Title",
      content = "Content",
      positiveButtonText = translations["Alert.Title.Check2"],
      negativeButtonText = translations["Alert.Title.Cancel"],
      confirmPress,
      cancelPress,
      cancelable = true,
    } = request;
    const confirm = { text: positiveButtonText, onPress: confirmPress };
    const cancel = {
      text: negativeButtonText,
      style: "cancel" as const,
      onPress: cancelPress ?? undefined,
    };
    const buttons = cancelPress === undefined ? [confirm] : [cancel, confirm];
    showAlert({ title, message: content, buttons, cancelable });
  };
}
