import { useAppSelector } from "@/kit/store";
import { languageCodes } from "@/data/languageCodes";
import type { OptionType, Verdict } from "./optionStatus";

/** A question that belongs to no exam brings what an exam would tell of it. */
export type DailyProps = {
  languageCode?: number;
  answer: Omit<Verdict, "isRevealed">;
};

type Explained = {
  languageCode: number | "";
  /** How the exam's language tells options apart. */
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
