import { Image, StyleSheet } from "react-native";
import small from "@/assets/screen/ExamArea/type1-speaker.png";
import smallGrey from "@/assets/screen/ExamArea/type1-speaker_grey.png";
import large from "@/assets/screen/ExamArea/type2-speaker.png";
import largeGrey from "@/assets/screen/ExamArea/type2-speaker_grey.png";
import { useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { controlLabels } from "@/shared/voice/controlLabels";
import { SoundWaves } from "@/shared/voice/SoundWaves";
import { Press } from "@/widgets/Press";

type Props = {
  isLarge?: boolean;
  /** Null in a test, which lets nobody listen twice. */
  replayAudio: (() => void) | null;
};

/** Shows that the page speaks and, in a test, that it has spoken. */
export function Speaker({ isLarge = false, replayAudio }: Props) {
  const { langKey } = useTranslate();
  const isPlaying = useAppSelector((state) => state.examArea.audio.isPlaying);
  const isHeld = useAppSelector((state) => state.examArea.examSettings.pause);
  const isPlayed = useAppSelector((state) => state.examArea.audio.isPlayed);
  const isSpent = !replayAudio && isPlayed && !isPlaying;
  const [picture, greyPicture] = isLarge ? [large, largeGrey] : [small, smallGrey];

  return (
    <Press
      accessibilityLabel={controlLabels[langKey].play}
      disabled={isPlaying || !replayAudio}
      style={[styles.speaker, isLarge ? styles.large : styles.small]}
      onPress={() => replayAudio?.()}
    >
      {isPlaying && !isHeld && <SoundWaves size={isLarge ? 112 : 42} />}
      <Image source={isSpent ? greyPicture : picture} />
    </Press>
  );
}

const styles = StyleSheet.create({
  speaker: { alignSelf: "center", alignItems: "center", justifyContent: "center" },
  small: { width: 48, height: 48 },
  large: { width: 129, height: 120, marginVertical: 40 },
});
