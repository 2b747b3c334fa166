import { Fragment, useRef, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";
import type { SharedValue } from "react-native-reanimated";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { CategoryBtn } from "./CategoryBtn";
import { Knob, knobSize } from "./Knob";
import { categoryAt, keepOnLine, knobTop } from "./knobPlace";
import type { Place } from "./knobPlace";
import { easing, menuRed } from "./look";
import type { MenuNode } from "./tree";

type Props = {
  nodes: readonly MenuNode[];
  /** The top of the knob. */
  cursor: SharedValue<number>;
  focusIndex: number;
  onFocus: (index: number) => void;
  onPress: (node: MenuNode) => void;
};

/** The categories, and the knob that can be dragged from one to the next. */
export function CategoryColumn({ nodes, cursor, focusIndex, onFocus, onPress }: Props) {
  const { translations } = useTranslate();
  const { width } = useWindowDimensions();
  const [isHeld, setIsHeld] = useState(false);
  const places = useRef<Place[]>([]);
  const knobPlace = useAnimatedStyle(() => ({
    transform: [{ translateY: cursor.get() }],
  }));

  const drag = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .onBegin(() => setIsHeld(true))
    .onChange(({ changeY }) => {
      const top = keepOnLine(cursor.get() + changeY, places.current);
      cursor.set(top);
      onFocus(categoryAt(top, places.current));
    })
    .onFinalize(() => setIsHeld(false));

  const pressCategory = (node: MenuNode, index: number) => {
    cursor.set(withTiming(knobTop(places.current[index]), { duration: 300, easing }));
    onFocus(index);
    onPress(node);
  };

  return (
    <>
      <View style={styles.categories}>
        <View style={styles.divider} />
        {nodes.map((node, index) => (
          <Fragment key={node.id}>
            <CategoryBtn
              title={translations[node.title]}
              width={width * 0.27}
              focus={index === focusIndex}
              onPress={() => pressCategory(node, index)}
              onLayout={({ nativeEvent: { layout } }) => (places.current[index] = layout)}
            />
            <View style={styles.divider} />
          </Fragment>
        ))}
      </View>
      <View style={styles.line}>
        <GestureDetector gesture={drag}>
          <Animated.View testID="knob" style={[styles.knob, knobPlace]}>
            <Knob isHeld={isHeld} />
          </Animated.View>
        </GestureDetector>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  categories: { height: "90%" },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: "#DDDDDD" },
  line: {
    width: 2,
    height: "90%",
    marginLeft: 28,
    marginRight: 14,
    backgroundColor: menuRed,
  },
  /** The bulge's ends meet the line. */
  knob: { ...knobSize, position: "absolute", left: -28 },
});
