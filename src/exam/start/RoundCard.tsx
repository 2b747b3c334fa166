import { Image, StyleSheet, View } from "react-native";
import check from "@/assets/screen/Exam/test_icon_check.png";
import type { ExamRecordRow } from "@/data/exams/ExamRecords";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { CompleteTag } from "./records/CompleteTag";
import { ExamRecordsView } from "./records/ExamRecordsView";

type Props = {
  /** `is_tested`: the learner has taken it to the end. */
  round: { name: string; is_tested: boolean };
  isLast: boolean;
  records: readonly ExamRecordRow[];
  /** On this phone. */
  isCompleted: boolean;
  selected: boolean;
  setSelectedRound: (name: string) => void;
};

/** One round of a book. Together they read as a timeline. */
export function RoundCard({
  round,
  isLast,
  records,
  isCompleted,
  selected,
  setSelectedRound,
}: Props) {
  const { translations } = useTranslate();
  const { name, is_tested: isTested } = round;
  const label = isTested ? `${name} ${translations["Exam.Chapter.Complete"]}` : name;

  return (
    <View>
      <Press
        accessibilityRole="radio"
        accessibilityLabel={label}
        aria-checked={selected}
        style={styles.row}
        onPress={() => setSelectedRound(name)}
      >
        <View style={[styles.mark, markLook(isTested, selected)]}>
          {isTested && <Image source={check} style={styles.check} />}
        </View>
        <Text style={[styles.name, selected && styles.selectedName]}>{name}</Text>
        {selected && isCompleted && <CompleteTag roundName={name} />}
      </Press>
      <View style={isLast ? styles.end : styles.gap}>
        {!isLast && <View style={styles.line} />}
        {selected && <ExamRecordsView data={records} />}
      </View>
    </View>
  );
}

const { LAYER_TWO_BLUE: blue } = constant;
const grey = "#DADADA";

const markLook = (isTested: boolean, selected: boolean) => ({
  borderWidth: selected ? 2 : 1,
  borderColor: selected ? blue : grey,
  ...(isTested && { backgroundColor: selected ? blue : grey }),
});

const markSize = 23;
const rowHeight = 44;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: rowHeight },
  mark: {
    alignItems: "center",
    justifyContent: "center",
    width: markSize,
    height: markSize,
    borderRadius: markSize / 2,
  },
  check: { width: 14, height: 14 },
  name: { flexShrink: 1, fontSize: 15, color: "black" },
  selectedName: { fontSize: 18, fontWeight: "bold", color: blue },
  gap: { minHeight: 30, paddingLeft: markSize + 12 },
  end: { minHeight: 10, paddingLeft: markSize + 12 },
  /** From this mark to the next one. */
  line: {
    position: "absolute",
    top: (markSize - rowHeight) / 2,
    bottom: (markSize - rowHeight) / 2,
    left: markSize / 2 - 1,
    width: 2,
    backgroundColor: grey,
  },
});
