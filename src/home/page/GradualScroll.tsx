import { startTransition, useRef, useState } from "react";
import type { ReactElement, ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { ScrollView } from "@/widgets/scrolling";

type Props = {
  /** Each must have a height: the page draws the next one when it has grown by the one before. */
  sections: ReactElement[];
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** What stands above the sections. */
  children: ReactNode;
};

/** A page whose sections are drawn one by one, each when its place is less than a screen away. */
export function GradualScroll({ sections, contentContainerStyle, children }: Props) {
  const [count, setCount] = useState(1);
  const place = useRef({ top: 0, height: 0, end: 0 });

  const move = (change: Partial<typeof place.current>) => {
    const { top, height, end } = Object.assign(place.current, change);
    if (height === 0 || count >= sections.length || end > top + 2 * height) return;
    startTransition(() => setCount(count + 1));
  };

  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={100}
      contentContainerStyle={contentContainerStyle}
      onLayout={({ nativeEvent }) => move({ height: nativeEvent.layout.height })}
      onContentSizeChange={(_width, end) => move({ end })}
      onScroll={({ nativeEvent }) => move({ top: nativeEvent.contentOffset.y })}
    >
      {children}
      {sections.slice(0, count)}
    </ScrollView>
  );
}
