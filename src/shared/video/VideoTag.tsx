import { StatusBar } from "expo-status-bar";
import { useEffect, useRef, useState } from "react";
import { Modal, StyleSheet, View } from "react-native";
import { lockLandscape, lockPortrait } from "@/platform/orientation";
import { useBackWhile } from "@/widgets/hooks/useBackWhile";
import { constant } from "@/widgets/theme";
import { usePlayback } from "./usePlayback";
import { SizeButton, VideoControls } from "./VideoControls";
import { VideoStage } from "./VideoStage";

type Props = {
  videoUrl: string;
  /** The address of a picture that covers the video until it plays. */
  poster?: string;
  startsPlaying?: boolean;
};

/** A video in the page, or over the whole screen. */
export function VideoTag({ videoUrl, poster, startsPlaying }: Props) {
  const video = usePlayback(videoUrl, { startsPlaying });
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

  const stage = (
    <VideoStage
      video={video}
      poster={poster}
      hasControls={hasControls}
      onPress={() => setHasControls(!hasControls)}
    >
      <VideoControls
        video={video}
        top={<SizeButton isFull={isFull} onPress={resize} />}
      />
    </VideoStage>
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
          <StatusBar hidden />
          {stage}
        </Modal>
      ) : (
        stage
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: "100%", aspectRatio: 16 / 9, backgroundColor: constant.BLACK },
});
