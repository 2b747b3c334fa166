import pause from "@/assets/screen/KivHome/kiv_icon_pause_m.png";
import play from "@/assets/screen/KivHome/kiv_icon_play_m.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { controlLabels } from "@/shared/voice/controlLabels";
import { RoundButton } from "./RoundButton";
import { useSamples } from "./useSamples";

type Props = { clips: string[]; size?: number };

/** Plays a book's sample clips. Without any there is nothing to press. */
export function SamplesButton({ clips, size }: Props) {
  const { langKey } = useTranslate();
  const { isPlaying, togglePlay } = useSamples(clips);

  if (clips.length === 0) return null;
  return (
    <RoundButton
      accessibilityLabel={controlLabels[langKey][isPlaying ? "pause" : "play"]}
      picture={isPlaying ? pause : play}
      size={size}
      onPress={togglePlay}
    />
  );
}
