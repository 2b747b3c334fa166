import { useCallback, useState } from "react";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useReducedMotion } from "react-native-reanimated";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { ScrollWatch } from "@/widgets/scrolling";
import { getDimension } from "../catalogue/products/productSizes";
import { useFirstLine } from "./BannerHeader";

type Props = {
  /** Banners, and what stands with them above the page. */
  top: ReactNode;
  children: ReactNode;
};

/**
 * A page with banners above it. On a low screen, where not even one book's card fits below the
 * banners, they make way as soon as the page is scrolled: only their first line stays, with the
 * title and the search.
 */
export function BannerPage({ top, children }: Props) {
  const isStill = useReducedMotion();
  const firstLine = useFirstLine();
  const [height, setHeight] = useState(0);
  const [topHeight, setTopHeight] = useState(0);
  const [isAway, setIsAway] = useState(false);
  const cardHeight = getDimension("product-large-cell", useRoomAcross()).height;
  const isLow = height - topHeight < cardHeight;

  const follow = useCallback(
    (scrolled: number, hidden: number) => {
      if (scrolled <= 0) setIsAway(false);
      // A page that fits on the screen without the banners could no longer be scrolled, and nothing
      // would bring them back.
      else if (hidden > topHeight) setIsAway(true);
    },
    [topHeight],
  );

  return (
    <View
      style={styles.screen}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <Animated.View
        style={[
          styles.top,
          isLow && topHeight > 0 && { height: isAway ? firstLine : topHeight },
          { transitionProperty: "height", transitionDuration: isStill ? 0 : 250 },
        ]}
      >
        <View onLayout={({ nativeEvent }) => setTopHeight(nativeEvent.layout.height)}>
          {top}
        </View>
      </Animated.View>
      <ScrollWatch value={isLow ? follow : null}>
        <View style={styles.page}>{children}</View>
      </ScrollWatch>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  top: { overflow: "hidden" },
  page: { flex: 1 },
});
