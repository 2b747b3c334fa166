import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";

type Props = { title: string; switchOn: boolean; onPress: () => void };

/** A setting that is on or off; the whole row switches it. */
export function SwitchBlock({ title, switchOn, onPress }: Props) {
  const on = useSharedValue(switchOn ? 1 : 0);

  useEffect(() => {
    on.value = withTiming(switchOn ? 1 : 0, { duration: 150 });
  }, [on, switchOn]);

  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      on.value,
      [0, 1],
      ["#BFD5F2", constant.THEME_COLOR],
    ),
  }));
  const knob = useAnimatedStyle(() => ({ transform: [{ translateX: on.value * 18 }] }));

  return (
    <Press
      accessibilityRole="switch"
      accessibilityLabel={title}
      aria-checked={switchOn}
      style={styles.row}
      onPress={onPress}
    >
      <Text style={styles.title}>{title}</Text>
      <Animated.View style={[styles.track, track]}>
        <Animated.View style={knob}>
          <View style={styles.knob} />
        </Animated.View>
      </Animated.View>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    height: 50,
    paddingHorizontal: 5,
    borderBottomWidth: 1,
    borderBottomColor: "#F2F2F2",
  },
  title: { flex: 1, fontSize: 16 },
  track: {
    width: 40,
    height: 20,
    padding: 3,
    justifyContent: "center",
    borderRadius: 20,
  },
  knob: { width: 16, height: 16, borderRadius: 16, backgroundColor: constant.WHITE },
});
