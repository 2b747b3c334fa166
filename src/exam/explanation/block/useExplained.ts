import { useAppSelector } from "@/kit/store";
import { languageCodes } from "@/data/languageCodes";
import type { OptionType, Verdict } from "./optionStatus";

/**
 * What the store knows of an exam's question. The daily question belongs to no exam, and brings it
 * along.
 */
export type DailyProps = {
  languageCode?: number;
  answer: Omit<Verdict, "isRevealed">;
};

type Explained = {
  languageCode: number | "";
  /** Whether options go by letters or numbers in the exam's language. */
  optionType: OptionType;
  verdict: Verdict;
};

/** How a question is to be explained: in which language, and with which options marked. */
export function useExplained(
  { code, answer }: { code: string; answer?: string },
  daily?: DailyProps,
): Explained {
  const examLanguage = useAppSelector(
    (state) => state.examArea.examSettings.languageCode,
  );
  const record = useAppSelector((state) => state.examArea.answers[code]);
  const isFinished = useAppSelector((state) => state.examArea.examFinish);
  const languageCode = daily?.languageCode || examLanguage;

  return {
    languageCode,
    optionType:
      languageCode === languageCodes.LANGUAGE_CODE_ENGLISH ? "letter" : "number",
    verdict: daily
      ? { ...daily.answer, isRevealed: true }
      : { answer, inputIndex: record?.inputIndex, isRevealed: isFinished },
  };
}
