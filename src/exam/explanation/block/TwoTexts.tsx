import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Line } from "react-native-svg";
import { constant } from "@/widgets/theme";

/** A text in a frame, and below a dashed line what explains it. */
export const TwoTexts = ({ upper, lower }: { upper: ReactNode; lower: ReactNode }) => (
  <View style={styles.box}>
    {upper}
    {upper && lower ? <DashedLine /> : null}
    {lower}
  </View>
);

export const DashedLine = () => (
  <Svg width="100%" height={1} aria-hidden>
    <Line
      x2="100%"
      y1={0.5}
      y2={0.5}
      stroke={constant.LAYER_THREE_BLUE}
      strokeDasharray={[10, 15]}
    />
  </Svg>
);

const styles = StyleSheet.create({
  box: {
    gap: 15,
    paddingVertical: 15,
    paddingHorizontal: 12,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: constant.LAYER_THREE_BLUE,
  },
});
