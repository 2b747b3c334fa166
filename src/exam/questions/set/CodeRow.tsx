import { StyleSheet, View } from "react-native";
import type { ExamSubQuestion } from "@/data/client/examQuestions";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";
import { useSubQuestion } from "./useSubQuestion";

/** The questions of a page by their codes. A press leads to one. */
export function CodeRow({ questions }: { questions: ExamSubQuestion[] }) {
  const { place, show } = useSubQuestion();

  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {questions.map(({ code }, index) => (
        <Press
          key={code}
          accessibilityRole="tab"
          aria-selected={index === place}
          hitSlop={{ top: 2, bottom: 2, left: 5, right: 5 }}
          style={[styles.circle, index === place && styles.current]}
          onPress={() => show(index)}
        >
          <Text style={[styles.code, index === place && styles.currentCode]}>{code}</Text>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 10 },
  circle: {
    alignItems: "center",
    justifyContent: "center",
    width: 40,
    height: 40,
    borderRadius: 20,
  },
  current: { backgroundColor: constant.LAYER_ONE_BLUE },
  code: { ...type.fs16B, color: constant.GRAY_TEXT },
  currentCode: { color: constant.WHITE },
});
