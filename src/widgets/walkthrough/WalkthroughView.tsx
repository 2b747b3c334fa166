import { useRef } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useModalFocus } from "@/platform/modalFocus";
import { ScrollView } from "../scrolling";
import type { GuidePage } from "./guides";
import { WalkthroughPage } from "./WalkthroughPage";

type Props = { pages: GuidePage[]; onLastPagePress: () => void };

/** Lies over the whole window. A tap leads to the next page, and from the last one out. */
export function WalkthroughView({ pages, onLastPagePress }: Props) {
  const { width } = useWindowDimensions();
  const row = useRef<ScrollView>(null);
  const layer = useModalFocus(true);

  const pressPage = (index: number) => {
    if (index === pages.length - 1) return onLastPagePress();
    row.current?.scrollTo({ x: width * (index + 1), animated: false });
  };

  return (
    <View ref={layer} aria-modal style={StyleSheet.absoluteFill}>
      <ScrollView
        ref={row}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
      >
        {pages.map((page, index) => (
          <WalkthroughPage
            key={index}
            page={page}
            number={index + 1}
            count={pages.length}
            onPress={() => pressPage(index)}
          />
        ))}
      </ScrollView>
    </View>
  );
}
