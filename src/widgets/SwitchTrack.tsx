import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { constant } from "./theme";

type Props = { isOn: boolean; offColor: string; onColor: string };

/** Shows whether something is on. Its row takes the presses. */
export function SwitchTrack({ isOn, offColor, onColor }: Props) {
  const on = useSharedValue(isOn ? 1 : 0);

  useEffect(() => {
    on.value = withTiming(isOn ? 1 : 0, { duration: 150 });
  }, [on, isOn]);

  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(on.value, [0, 1], [offColor, onColor]),
  }));
  const knob = useAnimatedStyle(() => ({ transform: [{ translateX: on.value * 20 }] }));

  return (
    <Animated.View style={[styles.track, track]}>
      <Animated.View style={[styles.knob, knob]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  track: { width: 40, height: 20, padding: 2, borderRadius: 10 },
  knob: { width: 16, height: 16, borderRadius: 8, backgroundColor: constant.WHITE },
});
