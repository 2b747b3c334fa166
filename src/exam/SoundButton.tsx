import { Image, StyleSheet } from "react-native";
import type { PressableProps, StyleProp, ViewStyle } from "react-native";
import small from "@/assets/screen/ExamArea/type1-speaker.png";
import smallGrey from "@/assets/screen/ExamArea/type1-speaker_grey.png";
import large from "@/assets/screen/ExamArea/type2-speaker.png";
import largeGrey from "@/assets/screen/ExamArea/type2-speaker_grey.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { controlLabels } from "@/shared/voice/controlLabels";
import { SoundWaves } from "@/shared/voice/SoundWaves";
import { Press } from "@/widgets/Press";
import { isLowWindow } from "./isLowWindow";

type Props = Omit<PressableProps, "style"> & {
  /** `line`: beside a title. */
  size: "line" | "small" | "large";
  isSpeaking: boolean;
  /** It has spoken, and won't again. */
  isSpent?: boolean;
  /** For a large button: the margins around it, unless the window is low. */
  roomStyle?: StyleProp<ViewStyle>;
};

/** The speaker of an exam's recordings. */
export function SoundButton({ size, isSpeaking, isSpent, roomStyle, ...press }: Props) {
  const { langKey } = useTranslate();
  const look = size === "large" && isLowWindow ? "low" : size;
  const [picture, greyPicture] =
    size === "small" ? [small, smallGrey] : [large, largeGrey];

  return (
    <Press
      accessibilityLabel={controlLabels[langKey].play}
      style={[styles.speaker, styles[look], look === "large" && roomStyle]}
      {...press}
    >
      {isSpeaking && <SoundWaves size={waves[look]} />}
      <Image source={isSpent ? greyPicture : picture} style={pictures[look]} />
    </Press>
  );
}

const waves = { line: 28, small: 42, large: 112, low: 67 };

const pictures = {
  line: { width: 32, height: 30 },
  small: { width: 48, height: 48 },
  large: { width: 129, height: 120 },
  low: { width: 77, height: 72 },
};

const styles = StyleSheet.create({
  speaker: { alignSelf: "center", alignItems: "center", justifyContent: "center" },
  /** A thumb's width. The margins take back what is higher than the title beside it. */
  line: { width: 44, height: 44, marginVertical: -8 },
  small: { width: 48, height: 48 },
  large: { width: 129, height: 120, marginVertical: 50 },
  low: { width: 77, height: 72, marginVertical: 12 },
});
