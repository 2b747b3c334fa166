import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";

/** In a test, the section that is left stays closed: the learner is asked before the next begins. */
export function useEnterSection() {
  const { translations } = useTranslate();
  const alert = useAlert();

  return (category: string, enter: () => void) => {
    const section = sectionName(category);
    alert({
      title: translations[`Exam.Alert.Title.SkipTo.${section}`],
      content: translations[`Exam.Alert.Content.SkipTo.${section}`],
      cancelPress: null,
      confirmPress: enter,
    });
  };
}

/** As the keys of its texts have it. */
export const sectionName = (category: string) =>
  category === "reading" ? "Reading" : "Listening";
