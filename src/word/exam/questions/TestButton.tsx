import { StyleSheet } from "react-native";
import Animated, { cubicBezier } from "react-native-reanimated";
import { _filterJpWord } from "@/data/textTools";
import { SurfaceButton } from "@/widgets/buttons/SurfaceButton";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { fittingSize } from "@/widgets/fittingSize";
import { JapaneseText } from "@/widgets/markup/JapaneseText";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";

type Props = {
  text: string;
  /** Has readings above its words. */
  isJapanese: boolean;
  /** The question is answered: the right choice shows, and nothing can be pressed. */
  isAnswered: boolean;
  isChosen: boolean;
  isRight: boolean;
  onPress: (text: string) => void;
};

const fadeIn = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 400,
  animationTimingFunction: cubicBezier(0.33, 1, 0.68, 1),
};
export function TestButton({
  text,
  isJapanese,
  isAnswered,
  isChosen,
  isRight,
  onPress,
}: Props) {
  const isFilled = isAnswered && isRight;
  const color = isFilled ? constant.WHITE : constant.THEME_COLOR;
  const room = {
    width: useRoomAcross() * 0.76 - 32,
    height: 52,
    hasReadings: isJapanese,
  };
  const fontSize = fittingSize(text, room, [24, 20, 18, 16, 14, 12]);

  return (
    <Animated.View style={[styles.place, fadeIn]}>
      <SurfaceButton
        accessibilityLabel={_filterJpWord(text)}
        disabled={isAnswered}
        inner={isAnswered && isChosen}
        style={[
          styles.plate,
          isFilled && styles.filled,
          isFilled && isChosen && styles.filledAndPressed,
        ]}
        onPress={() => onPress(text)}
      >
        {isJapanese ? (
          <JapaneseText
            text={text}
            fontSize={fontSize}
            color={color}
            textAlign="center"
          />
        ) : (
          <Text
            numberOfLines={2}
            adjustsFontSizeToFit
            style={[styles.text, { color, fontSize, lineHeight: fontSize * 1.2 }]}
          >
            {text}
          </Text>
        )}
      </SurfaceButton>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {
    flexShrink: 1,
    height: 68,
    marginVertical: 4,
  },
  plate: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 16,
    borderRadius: 15,
  },
  filled: { backgroundColor: constant.THEME_COLOR },
  filledAndPressed: {
    boxShadow: "inset 3px 3px 6px #090C33, inset -2px -2px 6px #3A4296",
  },
  text: { textAlign: "center" },
});
