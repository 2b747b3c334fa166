import { StyleSheet, View } from "react-native";
import { useAppDispatch } from "@/kit/store";
import type { ExamRecordRow } from "@/data/exams/ExamRecords";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { getDateString } from "@/widgets/time";
import { actions } from "../../taking/state";

/** In Chinese, whatever the app speaks. */
const unfinished = "作答未完成, 繼續作答";

/** An attempt: a press shows its result or, while it is unfinished, goes on with it. */
export function ExamRecordCell({ item }: { item: ExamRecordRow }) {
  const dispatch = useAppDispatch();
  const { translations, langKey } = useTranslate();
  const { id, created_at, done, score, total } = item;
  const title = translations["Exam.ExamResult.ResultTitle"];

  return (
    <Press style={styles.row} onPress={() => dispatch(actions.openRecord(id, langKey))}>
      <Text style={styles.text}>{getDateString(created_at, ".")}</Text>
      <View style={styles.divider} />
      <Text style={[styles.text, styles.result]}>
        {done ? `${title} : ${score} / ${total}` : unfinished}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 44,
    borderBottomWidth: 1,
    borderBottomColor: "#E3E3E3",
  },
  divider: { width: 1, height: 12, backgroundColor: "#323333" },
  text: { fontSize: 13, lineHeight: 18, color: "#323333" },
  result: { flex: 1 },
});
