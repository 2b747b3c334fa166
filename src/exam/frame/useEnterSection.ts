import { useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { useIsAt } from "../taking/useIsAt";

/** In a test, the section that is left stays closed: the learner is asked before the next begins. */
export function useEnterSection() {
  const { translations } = useTranslate();
  const alert = useAlert();
  const examIndex = useAppSelector((state) => state.examArea.examIndex);
  const isAt = useIsAt();

  return (category: string, enter: () => void) => {
    const section = sectionName(category);
    alert({
      title: translations[`Exam.Alert.Title.SkipTo.${section}`],
      content: translations[`Exam.Alert.Content.SkipTo.${section}`],
      cancelPress: null,
      confirmPress: () => {
        if (isAt(examIndex)) enter();
      },
    });
  };
}

/** The section's name in the keys of its texts. */
export const sectionName = (category: string) =>
  category === "reading" ? "Reading" : "Listening";
