import { Image, StyleSheet, View } from "react-native";
import gray from "@/assets/screen/KivHome/kiv_video_play_gray.png";
import green from "@/assets/screen/KivHome/kiv_video_play_green.png";
import type { KivVideoEntry } from "@/data/client/bookMedia";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";

type Props = {
  videos: readonly KivVideoEntry[];
  currentVideo: KivVideoEntry;
  onChoose: (video: KivVideoEntry) => void;
};

/** The videos of the page at hand. */
export const VideoPicker = ({ videos, currentVideo, onChoose }: Props) => (
  <View style={styles.grid}>
    {videos.map((video) => {
      const isCurrent = video.UID === currentVideo.UID;
      return (
        <Press
          key={video.UID}
          aria-selected={isCurrent}
          disabled={isCurrent}
          style={styles.cell}
          onPress={() => onChoose(video)}
        >
          <Image source={isCurrent ? green : gray} />
          <Text numberOfLines={2} style={styles.title}>
            {video.title}
          </Text>
        </Press>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignSelf: "center",
    width: "90%",
    paddingTop: 10,
    paddingBottom: 25,
  },
  cell: { alignItems: "center", width: 80, paddingVertical: 6 },
  title: {
    ...type.fs10,
    width: 70,
    marginTop: 4,
    lineHeight: 14,
    textAlign: "center",
    color: constant.LAYER_ONE_GRAY,
  },
});
