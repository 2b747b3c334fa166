import { useEffect } from "react";
import { Pressable, StyleSheet } from "react-native";
import type { LayoutChangeEvent } from "react-native";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { Text } from "@/widgets/Text";
import { easing, menuRed } from "./look";

type Props = {
  title: string;
  focus: boolean;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
};

/** A category. Its title grows while it is the focused one. */
export function CategoryBtn({ title, focus, onPress, onLayout }: Props) {
  const scale = useSharedValue(focus ? 1.2 : 1);
  const size = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  useEffect(() => {
    scale.set(withTiming(focus ? 1.2 : 1, { duration: 200, easing }));
  }, [scale, focus]);

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ selected: focus }}
      style={styles.button}
      onPress={onPress}
      onLayout={onLayout}
    >
      <Animated.View style={[styles.title, size]}>
        <Text style={[styles.text, focus && styles.focused]}>{title}</Text>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, justifyContent: "center", paddingLeft: 12 },
  title: { transformOrigin: "left" },
  text: { fontSize: 17 },
  focused: { color: menuRed },
});
