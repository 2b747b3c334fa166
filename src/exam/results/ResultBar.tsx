import { StyleSheet, View } from "react-native";
import { useAppSelector } from "@/kit/store";
import { processLen } from "@/data/textTools";
import { FilledBar } from "@/widgets/FilledBar";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { ExamText } from "../ExamText";

type Props = {
  title: string;
  correct?: number;
  total?: number;
  progressFillColor?: string;
};

/** How many questions of a part were answered right. */
export function ResultBar({ title, correct = 0, total = 0, progressFillColor }: Props) {
  const languageCode = useAppSelector(
    (state) => state.examArea.examSettings.languageCode,
  );

  return (
    <View style={styles.row}>
      <View style={styles.title}>
        <ExamText text={title} languageCode={languageCode} look={titleLook} />
      </View>
      <FilledBar
        share={processLen(total, correct)}
        color={progressFillColor}
        style={styles.bar}
      />
      <Text style={styles.count}>{`${twoDigits(correct)} /${twoDigits(total)}`}</Text>
    </View>
  );
}

const twoDigits = (count: number) => String(count).padStart(2, "0");

const titleLook = { fontSize: 16, lineHeight: 22, color: constant.BLACK };

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 15, width: "90%" },
  title: { flex: 1 },
  bar: { width: 120 },
  count: {
    width: "18%",
    minWidth: 56,
    textAlign: "right",
    fontVariant: ["tabular-nums"],
  },
});
