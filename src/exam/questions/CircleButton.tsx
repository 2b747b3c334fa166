import { StyleSheet, View } from "react-native";
import { useAppSelector } from "@/kit/store";
import { Press } from "@/widgets/Press";
import { Surface } from "@/widgets/Surface";
import { constant } from "@/widgets/theme";
import { ExamText } from "../ExamText";
import { themeConfig } from "../themeConfig";

export type OptionProps = {
  option: readonly string[];
  /** The place of the chosen one. */
  selected?: number;
  onPress: (option: string, index: number) => void;
};

/** The options of a question as texts, one below the other. */
export function CircleButton({ option, selected, onPress }: OptionProps) {
  const languageCode = useAppSelector(
    (state) => state.examArea.examSettings.languageCode,
  );

  return (
    <View accessibilityRole="radiogroup" style={styles.list}>
      {option.map((text, index) => (
        <Press
          key={index}
          accessibilityRole="radio"
          aria-checked={index === selected}
          style={() => styles.row}
          onPress={() => onPress(text, index)}
        >
          {({ pressed }) => (
            <>
              <NeomorphCircle isPressed={pressed} isChosen={index === selected} />
              <View style={styles.text}>
                <ExamText
                  text={text}
                  languageCode={languageCode}
                  look={themeConfig.circleButtonText}
                />
              </View>
            </>
          )}
        </Press>
      ))}
    </View>
  );
}

const NeomorphCircle = ({
  isPressed,
  isChosen,
}: {
  isPressed: boolean;
  isChosen: boolean;
}) => (
  <Surface inner={isPressed} style={styles.circle}>
    <View style={[styles.dot, isChosen && styles.chosen]} />
  </Surface>
);

const styles = StyleSheet.create({
  list: { gap: 20 },
  row: { flexDirection: "row", alignItems: "flex-start", gap: 16 },
  circle: {
    alignItems: "center",
    justifyContent: "center",
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: constant.LAYER_TWO_GRAY,
    shadowOpacity: 0.65,
    shadowRadius: 4,
  },
  dot: {
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: constant.LAYER_FOUR_GRAY,
  },
  chosen: { backgroundColor: constant.LAYER_ONE_BLUE },
  text: { flex: 1, paddingTop: 9 },
});
