import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";

type Props = {
  /** The slide on view, and how many there are. */
  place: number;
  count: number;
  width: number;
  color: string;
  trackColor: string;
};

/** Lies below slides: its thumb says which of them is on view. */
export function SlideTrack({ place, count, width, color, trackColor }: Props) {
  const thumb = width / count;

  return (
    <View style={[styles.track, { width, backgroundColor: trackColor }]}>
      <Animated.View
        style={[
          styles.thumb,
          { width: thumb, backgroundColor: color },
          { transform: [{ translateX: thumb * place }] },
          { transitionProperty: "transform", transitionDuration: 200 },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { alignSelf: "center", height: 6, borderRadius: 3, overflow: "hidden" },
  thumb: { height: 6, borderRadius: 3 },
});
