import { StatusBar } from "expo-status-bar";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useIsInFront } from "@/kit/useIsInFront";
import { lockLandscape, lockPortrait } from "@/platform/orientation";
import { WholeWindow } from "@/platform/wholeWindow";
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
  const [isEnlarged, setIsEnlarged] = useState(false);
  // While another page is in front, the video is back in its place in the page.
  const isFull = useIsInFront() && isEnlarged;
  const resize = () => setIsEnlarged(!isEnlarged);
  useBackWhile(isFull, resize);

  useEffect(() => {
    if (!isFull) return;
    void lockLandscape();
    return () => {
      void lockPortrait();
    };
  }, [isFull]);

  return (
    <View style={styles.place}>
      <WholeWindow isOn={isFull} onClose={resize}>
        {isFull && <StatusBar hidden />}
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
      </WholeWindow>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: "100%", aspectRatio: 16 / 9, backgroundColor: constant.BLACK },
});
