import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";
import playPicture from "@/assets/screen/VideoPlayer/kiv_icon_videoplay.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { VideoPicture } from "@/platform/video";
import { controlLabels } from "@/shared/voice/controlLabels";
import { Press } from "@/widgets/Press";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Text } from "@/widgets/Text";
import { constant, space, type } from "@/widgets/theme";
import type { Playback } from "./usePlayback";

type Props = {
  video: Playback;
  poster?: string;
  hasControls: boolean;
  /**
   * Shows the controls, or hides them. While the video is paused and the controls are hidden, a
   * press starts the video instead.
   */
  onPress: () => void;
  /** Stands over the lower edge of the picture. */
  subtitle?: string;
  /** The controls. */
  children: ReactNode;
};

/** The picture of a video, as large as its place, with whatever controls it is given. */
export function VideoStage(props: Props) {
  const { video, poster, subtitle, hasControls, onPress, children } = props;
  const { langKey } = useTranslate();
  const offersStart = !hasControls && !video.isPlaying;

  return (
    <View style={styles.stage}>
      <VideoPicture player={video.player} style={styles.picture} />
      {poster && !video.isPlaying && video.position === 0 && (
        <RemoteImage uri={poster} resizeMode="cover" style={StyleSheet.absoluteFill} />
      )}
      {subtitle ? (
        <View style={styles.subtitle}>
          <Text style={styles.line}>{subtitle}</Text>
        </View>
      ) : null}
      <Press
        accessibilityLabel={controlLabels[langKey].play}
        aria-expanded={hasControls}
        style={() => styles.touch}
        onPress={offersStart ? video.toggle : onPress}
      >
        {offersStart && <Image source={playPicture} style={styles.sign} />}
      </Press>
      {hasControls && children}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, backgroundColor: constant.BLACK },
  picture: { width: "100%", height: "100%" },
  subtitle: { position: "absolute", right: "5%", bottom: "5%", left: "5%" },
  line: {
    ...type.fs16,
    alignSelf: "center",
    paddingHorizontal: space.sm,
    lineHeight: 24,
    textAlign: "center",
    color: constant.WHITE,
    backgroundColor: "#000000B3",
  },
  touch: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
  },
  sign: { width: 60, height: 60 },
});
