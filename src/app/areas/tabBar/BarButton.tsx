/*
 * Draws the part of a tab that takes presses, with its picture and name. One sprung number, aimed
 * at 0 or 1 by the focus, drives both the fading and the sinking, so the two stay in step. The
 * handlers are given the tab's key, which lets the bar share the same two functions among its
 * buttons and keeps memo effective.
 */
import { memo } from "react";
import { Image, StyleSheet, useWindowDimensions, View } from "react-native";
import type { ImageSourcePropType } from "react-native";
import Animated, { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { useSpring } from "./useSpring";

type Props = {
  tabKey: string;
  label: string;
  picture: ImageSourcePropType;
  focused: boolean;
  onPress: (tabKey: string) => void;
  onLongPress: (tabKey: string) => void;
};

/** A tab's place in the bar. Its picture and name make way while the tab is focused. */
export const BarButton = memo(function BarButton({
  tabKey,
  label,
  picture,
  focused,
  onPress,
  onLongPress,
}: Props) {
  const { width } = useWindowDimensions();
  // A tab that is focused when it mounts starts at 0 without moving, since useSpring takes its
  // first target as the starting value.
  const shown = useSpring(focused ? 0 : 1);
  // At 1 the tab is opaque and in place, at 0 it is transparent and 50 lower, and at 0.5 it is
  // half faded and 25 lower.
  const look = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: interpolate(shown.get(), [0, 1], [50, 0]) }],
  }));

  // The name's size shrinks with the window: 320 / 32 gives 10, and from a width of 384 on it
  // stays at 12.
  return (
    <Press
      accessibilityLabel={label}
      aria-selected={focused}
      style={styles.place}
      onPress={() => onPress(tabKey)}
      onLongPress={() => onLongPress(tabKey)}
    >
      <Animated.View style={[styles.tab, look]}>
        <Image source={picture} />
        <Text
          numberOfLines={1}
          style={[styles.label, { fontSize: Math.min(12, width / 32) }]}
        >
          {label}
        </Text>
      </Animated.View>
      {focused && <View style={styles.raisedCircle} />}
    </Press>
  );
});

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: "center", justifyContent: "center" },
  tab: { alignItems: "center", width: "100%", gap: 2 },
  label: { lineHeight: 16, color: "#898989" },
  /** The press area reaches up to where the focused circle stands. */
  raisedCircle: { position: "absolute", bottom: 18, width: 60, height: 60 },
});
