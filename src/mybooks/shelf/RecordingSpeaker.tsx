import { Image, StyleSheet } from "react-native";
import speaker from "@/assets/screen/ExamArea/type2-speaker.png";
import greySpeaker from "@/assets/screen/ExamArea/type2-speaker_grey.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { attempt } from "@/kit/failure";
import { controlLabels } from "@/shared/voice/controlLabels";
import { SoundWaves } from "@/shared/voice/SoundWaves";
import { Press } from "@/widgets/Press";
import { useRecording } from "./useRecording";

type Props = {
  voice: string | null | undefined;
  /** What was recorded, for those who can't see the text beside it. */
  name: string;
};

/** Pale without a recording. It moves while it speaks. */
export function RecordingSpeaker({ voice, name }: Props) {
  const { langKey } = useTranslate();
  const { isPlaying, toggle } = useRecording(voice);
  const label = controlLabels[langKey][isPlaying ? "pause" : "play"];

  return (
    <Press
      accessibilityLabel={`${label} ${name}`}
      disabled={!voice}
      style={[styles.button, !voice && styles.pale]}
      onPress={() => attempt(toggle())}
    >
      {isPlaying && <SoundWaves size={32} />}
      <Image source={isPlaying ? speaker : greySpeaker} style={styles.picture} />
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  pale: { opacity: 0.35 },
  picture: { width: 28, height: 25 },
});
