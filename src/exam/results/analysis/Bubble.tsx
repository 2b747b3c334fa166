import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Polygon } from "react-native-svg";
import { Text } from "@/widgets/Text";
import { bubblePlace, tailWidth } from "./bubblePlace";

export const BUBBLE_HEIGHT = 42;
/** How much of the tail shows above the body: the height of a line of text. */
const visibleTail = 15;
const tailHeight = visibleTail + 5;

type Props = {
  title: string;
  side: "left" | "right";
  /** Where the tip points, measured from that side. */
  target: number;
  textColor: string;
  backgroundColor: string;
};

/** A label whose tip points up at a spot. It stays within its strip. */
export function Bubble({ title, side, target, textColor, backgroundColor }: Props) {
  const [width, setWidth] = useState(0);
  const { inset, xOffset, tilt } = bubblePlace(target - width / 2, width);
  const towards = side === "left" ? 1 : -1;
  const tip = tailWidth / 2 + tilt * towards;

  return (
    <View style={[styles.bubble, { [side]: inset, opacity: width ? 1 : 0 }]}>
      <View style={[styles.tail, { transform: [{ translateX: xOffset * towards }] }]}>
        <Svg width={tailWidth} height={tailHeight}>
          <Polygon
            points={`0,${tailHeight} ${tip},0 ${tailWidth},${tailHeight}`}
            fill={backgroundColor}
          />
        </Svg>
      </View>
      <View
        style={[styles.body, { backgroundColor }]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <Text numberOfLines={1} style={[styles.title, { color: textColor }]}>
          {title}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { position: "absolute", height: BUBBLE_HEIGHT, paddingTop: visibleTail },
  tail: { position: "absolute", top: 0, left: 0, right: 0, alignItems: "center" },
  body: {
    justifyContent: "center",
    height: 27,
    paddingHorizontal: 7.5,
    borderRadius: 3,
  },
  title: { fontSize: 12 },
});
