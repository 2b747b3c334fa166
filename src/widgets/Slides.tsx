import { useState } from "react";
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { outOfSight } from "@/platform/outOfSight";
import { useSlideDrag } from "./pictures/useSlideDrag";

type Props = {
  /** The slide on view. */
  place: number;
  onMove: (place: number) => void;
  children: ReactElement[];
};

/**
 * Slides side by side, moved through one by one by finger or mouse. The highest gives them all its
 * height, so that nothing below them moves.
 */
export function Slides({ place: turn, onMove, children }: Props) {
  const [width, setWidth] = useState(0);
  const { place, drag } = useSlideDrag({
    turn,
    width: width || 1,
    last: children.length - 1,
    onLetGo: (moved) => moved && onMove(turn + moved),
  });
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: -place.value * width }],
  }));

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View
        style={styles.frame}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <Animated.View style={[styles.row, moved]}>
          {children.map((slide, index) => (
            <View
              key={index}
              ref={outOfSight(index !== turn)}
              aria-hidden={index !== turn}
              style={styles.slide}
            >
              {slide}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  row: { flexDirection: "row" },
  slide: { width: "100%", flexShrink: 0 },
});
