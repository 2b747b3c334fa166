import { StyleSheet, View } from "react-native";
import { usePage } from "@/kit/page";
import { useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { ExamClosing } from "@/shared/quiz/ExamClosing";
import type { QuestionKind } from "@/data/words/chooseExam";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { routeKinds } from "../state";
import type { WordExam } from "../state";
import { ResultBar } from "./ResultBar";

const rows = [
  ["Word.ExamResult.SentenceAmount", ["sentence"]],
  ["Word.ExamResult.ReadingAmount", ["creading", "ereading"]],
  ["Word.ExamResult.SpellingAmount", ["spelling"]],
  ["Word.ExamResult.ListeningAmount", ["listening"]],
] as const satisfies [string, QuestionKind[]][];

/** What the learner got right, so far or in the whole exam. */
export function ExamResult({ exam }: { exam: WordExam }) {
  const { replaceWith } = usePage();
  const { translations } = useTranslate();
  const enabled = useAppSelector((state) => state.exam);
  const { bookCode, levelCode, examResult } = exam;

  const sum = (kinds: readonly QuestionKind[], count: "amount" | "correct") =>
    kinds.reduce((total, kind) => total + (examResult[kind]?.[count] ?? 0), 0);

  const again = () =>
    replaceWith("WordExam", {
      bookCode,
      levelCode,
      ...routeKinds(enabled),
    });

  return (
    <ExamClosing title={translations["Word.ExamResult.Title"]} again={again}>
      <View style={styles.totals}>
        <Text style={styles.total}>
          {translations["Word.ExamResult.ExamAmount"]}
          {examResult.total}
        </Text>
        <Text style={styles.total}>
          {translations["Word.ExamResult.CorrectAmount"]}
          {examResult.totalCorrect}
        </Text>
      </View>
      {rows.map(([title, kinds]) => (
        <ResultBar
          key={title}
          title={translations[title]}
          total={sum(kinds, "amount")}
          correct={sum(kinds, "correct")}
        />
      ))}
    </ExamClosing>
  );
}

const styles = StyleSheet.create({
  totals: { alignItems: "center", gap: 4, marginBottom: 8 },
  total: { fontSize: 16, color: constant.LAYER_ONE_GRAY },
});
