/*
 * Draws a speaker to press, with rings behind the picture while its sound is heard. It keeps no
 * state of its own: the caller says whether it speaks and what a press does.
 */
import { Image, StyleSheet } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import speaker from "@/assets/screen/ExamArea/type2-speaker.png";
import greySpeaker from "@/assets/screen/ExamArea/type2-speaker_grey.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Press } from "@/widgets/Press";
import { controlLabels } from "./controlLabels";
import { SoundWaves } from "./SoundWaves";

type Props = {
  /** Names what is heard. */
  name: string;
  isSpeaking: boolean;
  /** A press while it speaks ends the sound. */
  canStop?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

/** Beside a text that can be heard. Grey only where it can't be pressed. */
export function SpeakerButton({
  name,
  isSpeaking,
  canStop,
  disabled,
  style,
  onPress,
}: Props) {
  const { langKey } = useTranslate();
  // Speaking alone doesn't make the label "pause": without `canStop` it stays "play" for as long
  // as the sound lasts.
  const label = controlLabels[langKey][canStop && isSpeaking ? "pause" : "play"];

  return (
    <Press
      accessibilityLabel={`${label} ${name}`}
      disabled={disabled}
      hitSlop={4}
      style={[styles.button, style]}
      onPress={onPress}
    >
      {isSpeaking && <SoundWaves size={32} />}
      <Image source={disabled ? greySpeaker : speaker} style={styles.speaker} />
    </Press>
  );
}

/**
 * The centring also places the rings: they are positioned absolutely and have no offsets of their
 * own.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 40, alignItems: "center", justifyContent: "center" },
  speaker: { width: 28, height: 25 },
});
