import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";
import type { ImageSourcePropType } from "react-native";
import forward from "@/assets/screen/VideoPlayer/kiv_icon_videofast.png";
import enlarge from "@/assets/screen/VideoPlayer/kiv_icon_videofull.png";
import shrink from "@/assets/screen/VideoPlayer/kiv_icon_videonarrow.png";
import pause from "@/assets/screen/VideoPlayer/kiv_icon_videopause.png";
import play from "@/assets/screen/VideoPlayer/kiv_icon_videoplay.png";
import back from "@/assets/screen/VideoPlayer/kiv_icon_videoreverse.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Slider } from "@/platform/slider";
import { controlLabels } from "@/shared/voice/controlLabels";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { formatTime } from "@/widgets/time";
import type { Playback } from "./usePlayback";

type Props = {
  video: Playback;
  /** Along the upper edge, at the right. */
  top?: ReactNode;
  /** At the right of the time. */
  corner?: ReactNode;
};

const jump = 10;

/** Lies over a video. Presses beside its buttons reach what is below. */
export function VideoControls({ video, top, corner }: Props) {
  const { langKey, translations } = useTranslate();
  const labels = controlLabels[langKey];
  const { isPlaying, position, duration } = video;

  return (
    <View style={styles.controls}>
      <View style={styles.top}>{top}</View>
      <View style={styles.middle}>
        <Button
          label={translations["Video.Back"]}
          picture={back}
          size={60}
          onPress={() => video.seek(position - jump)}
        />
        <Button
          label={isPlaying ? labels.pause : labels.play}
          picture={isPlaying ? pause : play}
          size={60}
          onPress={video.toggle}
        />
        <Button
          label={translations["Video.Forward"]}
          picture={forward}
          size={60}
          onPress={() => video.seek(position + jump)}
        />
      </View>
      <View style={styles.bottom}>
        <View style={styles.line}>
          <Text style={styles.time}>
            {`${formatTime(position)} / ${formatTime(duration)}`}
          </Text>
          {corner}
        </View>
        <Slider
          accessibilityLabel={translations["Audio.Player.Position"]}
          style={styles.slider}
          minimumValue={0}
          maximumValue={duration}
          value={position}
          minimumTrackTintColor="#1DB600"
          maximumTrackTintColor={constant.LAYER_THREE_GRAY}
          thumbTintColor={constant.WHITE}
          onValueChange={video.seek}
        />
      </View>
    </View>
  );
}

type SizeProps = { isFull: boolean; onPress: () => void };

/** Spreads the video over the whole screen, and back. */
export function SizeButton({ isFull, onPress }: SizeProps) {
  const { translations } = useTranslate();
  return (
    <Button
      label={translations[isFull ? "Video.Shrink" : "Video.Enlarge"]}
      picture={isFull ? shrink : enlarge}
      size={32}
      onPress={onPress}
    />
  );
}

type ButtonProps = {
  label: string;
  picture: ImageSourcePropType;
  size: number;
  onPress: () => void;
};

const Button = ({ label, picture, size, onPress }: ButtonProps) => (
  <Press accessibilityLabel={label} hitSlop={size < 44 ? 6 : 0} onPress={onPress}>
    <Image source={picture} style={{ width: size, height: size }} />
  </Press>
);

const styles = StyleSheet.create({
  controls: {
    ...StyleSheet.absoluteFill,
    justifyContent: "space-between",
    padding: "2%",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
    pointerEvents: "box-none",
  },
  top: {
    flexDirection: "row",
    justifyContent: "flex-end",
    minHeight: 32,
    pointerEvents: "box-none",
  },
  middle: {
    flexDirection: "row",
    justifyContent: "space-evenly",
    pointerEvents: "box-none",
  },
  bottom: { pointerEvents: "box-none" },
  line: {
    flexDirection: "row",
    alignItems: "flex-end",
    justifyContent: "space-between",
    pointerEvents: "box-none",
  },
  time: { fontSize: 12, color: constant.WHITE, fontVariant: ["tabular-nums"] },
  slider: { width: "100%", height: 30 },
});
