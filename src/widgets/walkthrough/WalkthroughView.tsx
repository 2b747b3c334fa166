import { useRef } from "react";
import {
  Image,
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
} from "react-native";
import type { ImageSourcePropType } from "react-native";

type Props = { sources: ImageSourcePropType[]; onLastPagePress: () => void };

/** Pictures over the whole window. A tap leads to the next one, and from the last one out. */
export function WalkthroughView({ sources, onLastPagePress }: Props) {
  const { width, height } = useWindowDimensions();
  const pages = useRef<ScrollView>(null);

  const pressPage = (index: number) => {
    if (index === sources.length - 1) return onLastPagePress();
    pages.current?.scrollTo({ x: width * (index + 1), animated: false });
  };

  return (
    <ScrollView
      ref={pages}
      horizontal
      pagingEnabled
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={StyleSheet.absoluteFill}
    >
      {sources.map((source, index) => (
        <Pressable
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`${index + 1} / ${sources.length}`}
          onPress={() => pressPage(index)}
        >
          <Image source={source} resizeMode="stretch" style={{ width, height }} />
        </Pressable>
      ))}
    </ScrollView>
  );
}
