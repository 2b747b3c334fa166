import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { SoundWaves } from "@/shared/voice/SoundWaves";
import { SurfaceButton } from "@/widgets/buttons/SurfaceButton";
import DeviceDimensions from "@/widgets/DeviceDimensions";
import { fittingSize } from "@/widgets/fittingSize";
import { Icon } from "@/widgets/Icon";
import { Text } from "@/widgets/Text";
import { Colors, constant, space } from "@/widgets/theme";

type Props = { left?: ReactNode; right: ReactNode; children: ReactNode };

/** At the foot of a practice: what leads on, and the record button in the middle. */
export function ControlRow({ left, right, children }: Props) {
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.row, { paddingBottom: bottom }]}>
      <View style={[styles.box, styles.left]}>{left}</View>
      <View style={styles.box}>{children}</View>
      <View style={[styles.box, styles.right]}>{right}</View>
    </View>
  );
}

type RecordProps = {
  isRecording: boolean;
  /** False while no take can start: the microphone is then grey. */
  isReady: boolean;
  disabled?: boolean;
  onPress: () => void;
};

export function RecordButton({ isRecording, isReady, disabled, onPress }: RecordProps) {
  const { translations } = useTranslate();

  return (
    <View>
      {isRecording && <SoundWaves size={recordSize} />}
      <SurfaceButton
        accessibilityLabel={translations["Conversation.MySentence.Form.Voice"]}
        aria-pressed={isRecording}
        disabled={disabled}
        style={styles.record}
        onPress={onPress}
      >
        {isRecording ? (
          <Icon name="stop" size={22.5} color={Colors.themeColor} />
        ) : (
          <Icon
            name="microphone"
            size={45}
            color={isReady ? constant.LAYER_ONE_BLUE : constant.LAYER_THREE_GRAY}
          />
        )}
      </SurfaceButton>
    </View>
  );
}

type StepProps = {
  text: string;
  isEnabled: boolean;
  /** Unless told, it is dark when it can be pressed. */
  isDark?: boolean;
  /** Of its text while it can't be pressed. */
  paleColor?: string;
  onPress: () => void;
};

export function StepButton({
  text,
  isEnabled,
  isDark = isEnabled,
  paleColor = constant.LAYER_THREE_GRAY,
  onPress,
}: StepProps) {
  const color = isDark ? constant.WHITE : constant.LAYER_ONE_BLUE;

  return (
    <SurfaceButton
      accessibilityLabel={text}
      disabled={!isEnabled}
      style={[styles.step, isDark && styles.dark]}
      onPress={onPress}
    >
      <Text
        style={[
          styles.text,
          { fontSize: fittingSize(text, textRoom, [16, 14, 13, 12]) },
          { color: isEnabled ? color : paleColor },
        ]}
      >
        {text}
      </Text>
    </SurfaceButton>
  );
}

const recordSize = 65;
const textRoom = { width: 88, height: 40 };

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    minHeight: Math.max(DeviceDimensions.ScreenHeight * 0.12, 84),
    paddingHorizontal: space.page,
  },
  box: { flex: 1, alignItems: "center", justifyContent: "center" },
  left: { alignItems: "flex-start" },
  right: { alignItems: "flex-end" },
  record: {
    alignItems: "center",
    justifyContent: "center",
    width: recordSize,
    height: recordSize,
    borderRadius: recordSize / 2,
  },
  step: {
    alignItems: "center",
    justifyContent: "center",
    width: 96,
    height: 46,
    borderRadius: 8,
  },
  dark: { backgroundColor: constant.LAYER_ONE_BLUE },
  text: { fontWeight: "500", textAlign: "center" },
});
