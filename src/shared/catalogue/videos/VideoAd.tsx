import { StyleSheet, View } from "react-native";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import type { VideoItem } from "@/data/catalogue";
import { Text } from "@/widgets/Text";
import { Colors, space, type } from "@/widgets/theme";
import { TallVideoCell } from "./VideoCells";

type Props = {
  videoData: readonly VideoItem[];
  containerStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
};

/** Videos, each below its title. */
export const VideoAd = ({ videoData, containerStyle, titleTextStyle }: Props) => (
  <View style={containerStyle}>
    {videoData.map((video, index) => (
      <View key={index} style={styles.video}>
        <Text style={[styles.title, titleTextStyle]}>{video.video_title}</Text>
        <TallVideoCell videoItem={video} showPlayIcon={false} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  video: { marginBottom: 28 },
  title: { ...type.fs16B, marginBottom: space.sm, color: Colors.darkText },
});
