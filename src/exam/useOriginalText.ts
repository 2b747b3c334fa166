import { useAppSelector } from "@/kit/store";
import { languageCodes, languageTags } from "@/data/languageCodes";

/** How an `HtmlView` shows what is written in the language of the exam. */
export function useOriginalText() {
  const languageCode = useAppSelector(
    (state) => state.examArea.examSettings.languageCode,
  );
  return {
    lang: languageTags[languageCode],
    // Small letters stand above the words.
    css:
      languageCode === languageCodes.LANGUAGE_CODE_JAPAN
        ? "body { line-height: 2; }"
        : "",
  };
}
