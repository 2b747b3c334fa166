import { useIsFocused } from "@react-navigation/native";
import type { ReactElement } from "react";
import { Dimensions } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { Carousel } from "react-native-reanimated-carousel";

type Slide = { width: number; height: number };

type Props<Banner> = {
  /** At least one. The first one's pause holds for all. */
  banners: Banner[];
  /** Height by width. */
  ratio: number;
  renderBanner: (banner: Banner, slide: Slide, index: number) => ReactElement;
};

/** Banners as wide as the screen that follow one another, while someone can see them. */
export function BannerSlides<Banner extends { time_gap?: number | null }>({
  banners,
  ratio,
  renderBanner,
}: Props<Banner>) {
  const isStill = useReducedMotion();
  const isFocused = useIsFocused();
  const { width } = Dimensions.get("window");
  // A point more than the screen, or a seam shows between two slides.
  const slide = { width: width + 1, height: width * ratio + 1 };

  return (
    <Carousel
      loop={banners.length > 1}
      scrollEnabled={banners.length > 1}
      autoplay={banners.length > 1 && isFocused && !isStill}
      autoplayInterval={Math.max(banners[0].time_gap ?? 10, 1) * 1000}
      snapMode="nearest"
      style={slide}
      onConfigurePanGesture={(gesture) => {
        gesture.activeOffsetX([-10, 10]);
        gesture.config.touchAction = "pan-y";
      }}
      data={banners}
      renderItem={({ item, index }) => renderBanner(item, slide, index)}
    />
  );
}
