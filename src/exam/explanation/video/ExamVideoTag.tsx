import { useEffect, useRef, useState } from "react";
import { Image, Modal, StyleSheet, View } from "react-native";
import playPicture from "@/assets/screen/VideoPlayer/kiv_icon_videoplay.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { lockLandscape, lockPortrait } from "@/platform/orientation";
import { VideoPicture } from "@/platform/video";
import { controlLabels } from "@/shared/voice/controlLabels";
import { useBackWhile } from "@/widgets/hooks/useBackWhile";
import { Press } from "@/widgets/Press";
import { constant } from "@/widgets/theme";
import { ExamVideoControls } from "./ExamVideoControls";
import { useExplanationVideo } from "./useExplanationVideo";

/** A video in the page, or over the whole screen. A press on it shows its controls. */
export function ExamVideoTag({ videoUrl }: { videoUrl: string }) {
  const { langKey } = useTranslate();
  const video = useExplanationVideo(videoUrl);
  const [hasControls, setHasControls] = useState(false);
  const [isFull, setIsFull] = useState(false);
  const goOn = useRef<() => void>(null);
  const resize = () => {
    goOn.current = video.keepPlace();
    setIsFull(!isFull);
  };
  useBackWhile(isFull, resize);

  useEffect(() => {
    // A browser's old picture stops the video a moment after it has gone.
    const timer = setTimeout(() => goOn.current?.(), 100);
    return () => clearTimeout(timer);
  }, [isFull]);
  useEffect(() => {
    if (!isFull) return;
    void lockLandscape();
    return () => {
      void lockPortrait();
    };
  }, [isFull]);

  const screen = (
    <View style={styles.screen}>
      <VideoPicture player={video.player} style={styles.picture} />
      <Press
        accessibilityLabel={controlLabels[langKey].play}
        aria-expanded={hasControls}
        style={() => styles.touch}
        onPress={() => setHasControls(!hasControls)}
      >
        {!hasControls && !video.isPlaying && (
          <Image source={playPicture} style={styles.sign} />
        )}
      </Press>
      {hasControls && (
        <ExamVideoControls video={video} isFull={isFull} onControlShrinkPress={resize} />
      )}
    </View>
  );

  return (
    <View style={styles.place}>
      {isFull ? (
        <Modal
          visible
          statusBarTranslucent
          navigationBarTranslucent
          supportedOrientations={["landscape", "portrait"]}
          onRequestClose={resize}
        >
          {screen}
        </Modal>
      ) : (
        screen
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: "100%", aspectRatio: 16 / 9, backgroundColor: constant.BLACK },
  screen: { flex: 1, backgroundColor: constant.BLACK },
  picture: { width: "100%", height: "100%" },
  touch: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
  },
  sign: { width: 60, height: 60 },
});
