import { useState } from "react";
import { Image, StyleSheet } from "react-native";
import small from "@/assets/screen/ExamArea/type1-speaker.png";
import large from "@/assets/screen/ExamArea/type2-speaker.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { controlLabels } from "@/shared/voice/controlLabels";
import { useSpeaker } from "@/shared/voice/useSpeaker";
import { SoundWaves } from "@/shared/voice/SoundWaves";
import { Press } from "@/widgets/Press";

type Props = {
  /** Without one nothing is shown. */
  address?: string;
  /** `line`: beside a title. */
  size?: "line" | "small" | "large";
};

/** Plays a recording again, once for each press. */
export function Replay({ address, size = "line" }: Props) {
  const { langKey } = useTranslate();
  const speak = useSpeaker();
  const [isPlaying, setIsPlaying] = useState(false);
  if (!address) return null;

  const play = () => {
    if (isPlaying) return;
    setIsPlaying(true);
    void speak(address, { onEnd: () => setIsPlaying(false) });
  };

  return (
    <Press
      accessibilityLabel={controlLabels[langKey].play}
      aria-busy={isPlaying}
      style={[styles.speaker, styles[size]]}
      onPress={play}
    >
      {isPlaying && <SoundWaves size={waves[size]} />}
      <Image
        source={size === "small" ? small : large}
        style={size === "line" && styles.linePicture}
      />
    </Press>
  );
}

const waves = { line: 28, small: 42, large: 112 };

const styles = StyleSheet.create({
  speaker: { alignItems: "center", justifyContent: "center" },
  /** As high as the title, so that it is a thumb's width and moves nothing. */
  line: { width: 44, height: 44, marginVertical: -8 },
  linePicture: { width: 32, height: 30 },
  small: { alignSelf: "center", width: 48, height: 48 },
  large: { alignSelf: "center", width: 129, height: 120, marginVertical: 40 },
});
