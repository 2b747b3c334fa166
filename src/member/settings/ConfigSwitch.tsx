import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { Press } from "@/widgets/Press";
import { constant } from "@/widgets/theme";

type Props = {
  /** For screen readers: its row shows the name. */
  title: string;
  switchOn: boolean;
  onPress: () => void;
};

export function ConfigSwitch({ title, switchOn, onPress }: Props) {
  const on = useSharedValue(switchOn ? 1 : 0);

  useEffect(() => {
    on.value = withTiming(switchOn ? 1 : 0, { duration: 150 });
  }, [on, switchOn]);

  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(on.value, [0, 1], ["#898989", "#E07783"]),
  }));
  const knob = useAnimatedStyle(() => ({ transform: [{ translateX: on.value * 20 }] }));

  return (
    <Press
      accessibilityRole="switch"
      accessibilityLabel={title}
      aria-checked={switchOn}
      style={styles.room}
      onPress={onPress}
    >
      <Animated.View style={[styles.track, track]}>
        <Animated.View style={[styles.knob, knob]} />
      </Animated.View>
    </Press>
  );
}

const styles = StyleSheet.create({
  /** A thumb needs more than the switch. */
  room: { width: 60, height: 44, alignItems: "flex-end", justifyContent: "center" },
  track: { width: 40, height: 20, padding: 2, borderRadius: 10 },
  knob: { width: 16, height: 16, borderRadius: 8, backgroundColor: constant.WHITE },
});
