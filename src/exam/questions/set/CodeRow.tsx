import { StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import { useAppSelector } from "@/kit/store";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";
import { useSubQuestion } from "./useSubQuestion";

/** The questions of the page at hand by their codes. A press leads to one. */
export function CodeRow({ style }: { style?: StyleProp<ViewStyle> }) {
  const page = useAppSelector(
    ({ examArea }) => examArea.examQuestions?.[examArea.examIndex],
  );
  const { place, show } = useSubQuestion();

  if (!page || !("content" in page)) return null;
  return (
    <View accessibilityRole="tablist" style={[styles.row, style]}>
      {page.content.map(({ code }, index) => (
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
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "flex-end",
    gap: 10,
    paddingHorizontal: 20,
  },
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
