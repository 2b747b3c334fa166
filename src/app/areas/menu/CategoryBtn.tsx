import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import type { LayoutChangeEvent } from "react-native";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { easing, menuRed } from "./look";

type Props = {
  title: string;
  focus: boolean;
  width: number;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
};

const indent = 12;

/** A category. Its title grows while it is the focused one, as far as there is room. */
export function CategoryBtn({ title, focus, width, onPress, onLayout }: Props) {
  const [titleWidth, setTitleWidth] = useState(0);
  // Two lines have room in the lowest of windows, too.
  const fontSize = Math.min(17, width / 6.2, useWindowDimensions().height / 28);
  const room = width - indent;
  const target = focus ? Math.min(1.2, Math.max(1, room / titleWidth)) : 1;
  const scale = useSharedValue(target);
  const size = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  useEffect(() => {
    scale.set(withTiming(target, { duration: 200, easing }));
  }, [scale, target]);

  return (
    <Press
      aria-selected={focus}
      style={[styles.button, { width }]}
      onPress={onPress}
      onLayout={onLayout}
    >
      <Animated.View
        style={[styles.title, size]}
        onLayout={({ nativeEvent }) => setTitleWidth(nativeEvent.layout.width)}
      >
        <Text style={[{ fontSize, lineHeight: fontSize * 1.3 }, focus && styles.focused]}>
          {title}
        </Text>
      </Animated.View>
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, justifyContent: "center", paddingLeft: indent },
  title: { alignSelf: "flex-start", transformOrigin: "left" },
  focused: { color: menuRed },
});
