import { Image, StyleSheet } from "react-native";
import speaker from "@/assets/screen/ExamArea/type2-speaker.png";
import greySpeaker from "@/assets/screen/ExamArea/type2-speaker_grey.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { controlLabels } from "@/shared/voice/controlLabels";
import { SoundWaves } from "@/shared/voice/SoundWaves";
import { Press } from "@/widgets/Press";

type Props = {
  /** Of what it says. */
  name: string;
  isSpeaking: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** Below a sentence: grey while it is silent. */
export function SpeakerButton({ name, isSpeaking, disabled, onPress }: Props) {
  const { langKey } = useTranslate();

  return (
    <Press
      accessibilityLabel={`${controlLabels[langKey].play} ${name}`}
      disabled={disabled}
      hitSlop={4}
      style={styles.button}
      onPress={onPress}
    >
      {isSpeaking && <SoundWaves size={32} />}
      <Image source={isSpeaking ? speaker : greySpeaker} style={styles.speaker} />
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 40, alignItems: "center", justifyContent: "center" },
  speaker: { width: 28, height: 25 },
});
