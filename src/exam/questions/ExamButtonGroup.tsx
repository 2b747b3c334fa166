import { StyleSheet, View } from "react-native";
import { SurfaceButton } from "@/widgets/buttons/SurfaceButton";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import type { OptionProps } from "./CircleButton";

/** Short options or their letters, as large buttons. */
export const ExamButtonGroup = ({ option, selected, onPress }: OptionProps) => (
  <View accessibilityRole="radiogroup" style={styles.group}>
    {option.map((text, index) => (
      <ExamButton
        key={index}
        option={text}
        isChosen={index === selected}
        onPress={() => onPress(text, index)}
      />
    ))}
  </View>
);

type ButtonProps = { option: string; isChosen: boolean; onPress: () => void };

const ExamButton = ({ option, isChosen, onPress }: ButtonProps) => (
  <SurfaceButton
    accessibilityRole="radio"
    accessibilityLabel={option}
    aria-checked={isChosen}
    style={[styles.button, isChosen && styles.chosen]}
    onPress={onPress}
  >
    <Text
      adjustsFontSizeToFit
      numberOfLines={2}
      style={[styles.label, isChosen && styles.chosenLabel]}
    >
      {option}
    </Text>
  </SurfaceButton>
);

const styles = StyleSheet.create({
  group: { alignItems: "center", gap: 20 },
  button: {
    alignItems: "center",
    justifyContent: "center",
    width: "70%",
    height: 60,
    paddingHorizontal: 10,
    borderRadius: 15,
    shadowOpacity: 0.65,
  },
  chosen: { backgroundColor: constant.LAYER_ONE_BLUE },
  label: {
    fontSize: 24,
    lineHeight: 38,
    textAlign: "center",
    color: constant.LAYER_ONE_BLUE,
  },
  chosenLabel: { color: constant.WHITE },
});
