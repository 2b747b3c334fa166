import { useEffect } from "react";
import { Image, StyleSheet, View } from "react-native";
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import pause from "@/assets/screen/MyWord/word_icon_pause.png";
import microphone from "@/assets/screen/MyWord/word_icon_record.png";
import { Press } from "@/widgets/Press";
import { surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { colors, type } from "@/widgets/theme";
import { AnimaWave } from "./AnimaWave";

type Props = {
  isRecording: boolean;
  /** Comes with the press: true to begin a take, false to end it. */
  onPress: (isStart: boolean) => void;
};

/** Begins and ends a take. Its face follows the recorder, whatever has ended the take. */
export function RecorderBtn({ isRecording, onPress }: Props) {
  const swap = useSharedValue(0);

  useEffect(() => {
    const motion = { duration: 600, easing: Easing.bezier(0.65, 0, 0.35, 1) };
    swap.value = withTiming(isRecording ? 1 : 0, motion);
  }, [isRecording, swap]);

  const idleFace = useAnimatedStyle(() => ({
    opacity: interpolate(swap.value, [0, 0.4, 1], [1, 0, 0]),
    transform: [{ translateY: -height * swap.value }],
  }));
  const recordingFace = useAnimatedStyle(() => ({
    opacity: interpolate(swap.value, [0, 0.6, 1], [0, 0, 1]),
    transform: [{ translateY: height * (1 - swap.value) }],
  }));

  return (
    <Press
      accessibilityLabel={isRecording ? "錄音中" : "點我錄音"}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      onPress={() => {
        const isSwapping = swap.value % 1 !== 0;
        if (!isSwapping) onPress(!isRecording);
      }}
    >
      <View aria-hidden style={styles.window}>
        <Animated.View style={[styles.face, idleFace]}>
          <Image source={microphone} />
          <Text style={styles.text}>點我錄音</Text>
        </Animated.View>
        <Animated.View style={[styles.face, recordingFace]}>
          <Image source={pause} />
          <Text style={styles.text}>錄音中</Text>
          <AnimaWave play={isRecording} />
        </Animated.View>
      </View>
    </Press>
  );
}

const height = 40;

const styles = StyleSheet.create({
  button: {
    ...surface({ shadowOpacity: 0.65 }),
    flexShrink: 1,
    width: 200,
    height,
    borderRadius: height / 2,
    backgroundColor: "#F7F8F8",
  },
  pressed: { opacity: 0.6 },
  window: { flex: 1, borderRadius: height / 2, overflow: "hidden" },
  face: {
    ...StyleSheet.absoluteFill,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    paddingHorizontal: 14,
  },
  text: { ...type.fs16, flexShrink: 0, color: colors.text },
});
