import { memo } from "react";
import { Image, StyleSheet } from "react-native";
import type { ImageSourcePropType } from "react-native";
import Animated, { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { useSpring } from "./useSpring";

type Props = { focused: boolean; color: string; picture: ImageSourcePropType };

/** The circle with a tab's picture: raised into the notch while focused, else below the bar. */
export const TabBarButton = memo(function TabBarButton({
  focused,
  color,
  picture,
}: Props) {
  const sunk = useSpring(focused ? 0 : 1);
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(sunk.get(), [0, 1], [-18, 100]) }],
  }));

  return (
    <Animated.View style={[styles.circle, { backgroundColor: color }, place]}>
      <Image source={picture} />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  circle: {
    /** Tabs of the narrowest phones are narrower than 60. */
    width: "100%",
    aspectRatio: 1,
    maxWidth: 60,
    /** Phones work the height out from the width as it was before its limit. */
    maxHeight: 60,
    borderRadius: 32,
    alignItems: "center",
    justifyContent: "center",
  },
});
