import { Image, StyleSheet } from "react-native";
import type { FocusEvent } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { layoutScale } from "../layoutScale";
import type { Side } from "./swipe";
import type { Swipe } from "./useSwipe";

type Props = {
  side: Side;
  swipe: Swipe;
  icon: number;
  title: string;
  color: string;
  onPress: () => void;
};

/** Lies over the row's end once a swipe, or the keyboard, has uncovered it. */
export function SideButton({ side, swipe, icon, title, color, onPress }: Props) {
  const { shown } = swipe;
  const width = swipe.widths[side];

  // While hidden, the button has no size. If it only stood outside the row, a browser would scroll
  // there once the button gets the focus.
  const place = useAnimatedStyle(() => {
    const part = swipe.side.value === side ? shown.value : 0;
    const hidden = width.value - part;
    return {
      transform: [
        { translateX: part === 0 ? 0 : side === "left" ? -hidden : hidden },
        { scale: part === 0 ? 0 : 1 },
      ],
    };
  });

  return (
    <Animated.View style={[styles.place, styles[side], place]}>
      <Press
        style={[styles.button, styles[`${side}Button`], { backgroundColor: color }]}
        onLayout={({ nativeEvent }) => {
          width.value = nativeEvent.layout.width;
        }}
        onFocus={(event) => isByKeyboard(event) && swipe.open(side)}
        onBlur={swipe.close}
        onPress={() => {
          swipe.close();
          onPress();
        }}
      >
        <Image source={icon} />
        <Text style={styles.title}>{title}</Text>
      </Press>
    </Animated.View>
  );
}

/**
 * Whether the focus came by keyboard. A panel that closes also gives it back to the button that
 * opened it, and that must not open the row again.
 */
function isByKeyboard({ target }: FocusEvent) {
  const element = target as unknown as Partial<HTMLElement>;
  return element.matches?.(":focus-visible") ?? true;
}

const styles = StyleSheet.create({
  place: { position: "absolute", top: 0, bottom: 0 },
  left: { left: 0 },
  right: { right: 0 },
  button: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  leftButton: {
    paddingLeft: 15.5 * layoutScale,
    paddingRight: 32.5 * layoutScale,
    borderTopRightRadius: 50,
    borderBottomRightRadius: 50,
  },
  rightButton: {
    paddingLeft: 20 * layoutScale,
    paddingRight: 55 * layoutScale,
    borderTopLeftRadius: 50,
    borderBottomLeftRadius: 50,
  },
  title: { fontSize: 20, color: constant.WHITE },
});
