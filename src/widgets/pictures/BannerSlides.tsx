import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import type { ReactElement, ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useReducedMotion } from "react-native-reanimated";
import type { SharedValue } from "react-native-reanimated";
import { useSlideDrag } from "./useSlideDrag";

type Slide = { width: number; height: number };

type Props<Banner> = {
  /** At least one. The first one's pause holds for all. */
  banners: Banner[];
  /** Height by width. */
  ratio: number;
  renderBanner: (banner: Banner, slide: Slide, index: number) => ReactElement;
};

/**
 * Banners as wide as the screen that follow one another, round and round, while someone can see
 * them. One flick moves one of them.
 */
export function BannerSlides<Banner extends { time_gap?: number | null }>({
  banners,
  ratio,
  renderBanner,
}: Props<Banner>) {
  const isStill = useReducedMotion();
  const isFocused = useIsFocused();
  const { width } = useWindowDimensions();
  // A point more than the screen, or a seam shows between two slides.
  const slide = { width: width + 1, height: width * ratio + 1 };
  const pause = Math.max(banners[0].time_gap ?? 10, 1) * 1000;

  /** Goes on counting in each round, so that the way from the last to the first is a short one. */
  const [turn, setTurn] = useState(0);
  const [isHeld, setIsHeld] = useState(false);
  const { place, drag } = useSlideDrag({
    turn,
    width: slide.width,
    isEnabled: banners.length > 1,
    onHold: () => setIsHeld(true),
    onLetGo: (moved) => {
      setIsHeld(false);
      setTurn((last) => last + moved);
    },
  });

  useEffect(() => {
    if (banners.length < 2 || !isFocused || isStill || isHeld) return;
    const timer = setTimeout(() => setTurn(turn + 1), pause);
    return () => clearTimeout(timer);
  }, [banners.length, isFocused, isStill, isHeld, pause, turn]);

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View style={[slide, styles.frame]}>
        {banners.map((banner, index) => (
          <Place
            key={index}
            {...{ index, place, slide }}
            count={banners.length}
            onFocus={() =>
              setTurn((last) => last + stepsTo(index - last, banners.length))
            }
          >
            {renderBanner(banner, slide, index)}
          </Place>
        ))}
      </View>
    </GestureDetector>
  );
}

type PlaceProps = {
  index: number;
  count: number;
  place: SharedValue<number>;
  slide: Slide;
  /** The keyboard has come to it. */
  onFocus: () => void;
  children: ReactNode;
};

/** Where one banner stands while the one at `place` is in view. */
function Place({ index, count, place, slide, onFocus, children }: PlaceProps) {
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: stepsTo(index - place.value, count) * slide.width }],
  }));

  return (
    <Animated.View style={[styles.slide, moved]} onFocus={onFocus}>
      {children}
    </Animated.View>
  );
}

/** The shorter way round. */
function stepsTo(distance: number, count: number): number {
  "worklet";
  const ahead = ((distance % count) + count) % count;
  return ahead > count / 2 ? ahead - count : ahead;
}

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  slide: { position: "absolute", top: 0, left: 0 },
});
