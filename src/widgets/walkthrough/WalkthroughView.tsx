import { useRef } from "react";
import { Image, StyleSheet, useWindowDimensions, View } from "react-native";
import { ScrollView } from "@/widgets/scrolling";
import type { ImageSourcePropType } from "react-native";
import { useModalFocus } from "@/platform/modalFocus";
import { Press } from "../Press";

type Props = { sources: ImageSourcePropType[]; onLastPagePress: () => void };

/** Pictures over the whole window. A tap leads to the next one, and from the last one out. */
export function WalkthroughView({ sources, onLastPagePress }: Props) {
  const { width, height } = useWindowDimensions();
  const pages = useRef<ScrollView>(null);
  const layer = useModalFocus(true);

  const pressPage = (index: number) => {
    if (index === sources.length - 1) return onLastPagePress();
    pages.current?.scrollTo({ x: width * (index + 1), animated: false });
  };

  return (
    <View ref={layer} aria-modal style={StyleSheet.absoluteFill}>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
      >
        {sources.map((source, index) => (
          <Press
            key={index}
            accessibilityLabel={`${index + 1} / ${sources.length}`}
            onPress={() => pressPage(index)}
          >
            <Image source={source} resizeMode="stretch" style={{ width, height }} />
          </Press>
        ))}
      </ScrollView>
    </View>
  );
}
