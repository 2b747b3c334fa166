import { useState } from "react";
import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import type { VideoItem } from "@/data/catalogue";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import imageAssets from "@/widgets/imageAssets";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";
import { durationToTimeString } from "@/widgets/time";
import { NeomorphButton } from "../press/NeomorphButton";
import { useOpenVideoNavigation } from "./useOpenVideoNavigation";

type Props = {
  videoItem: VideoItem;
  style?: StyleProp<ViewStyle>;
  showPlayIcon?: boolean;
};

function useWidthOf(style: Props["style"]): number {
  const contentWidth = useRoomAcross() * 0.92;
  return Number(StyleSheet.flatten(style)?.width ?? contentWidth);
}

/** A video over the whole width, with its length and its caption. */
export function TallVideoCell({ videoItem, style, showPlayIcon = true }: Props) {
  const width = useWidthOf(style);
  const coverHeight = (width * 9) / 16;

  return (
    <VideoCellContainer
      videoItem={videoItem}
      style={[style, { width, height: coverHeight + 31 }]}
    >
      <VideoCover
        imageUrl={videoItem.video_cover_image}
        showPlayIcon={showPlayIcon}
        style={[styles.tallCover, { height: coverHeight }]}
      />
      <Text style={[styles.badge, { top: coverHeight - 26 }]}>
        {durationToTimeString(videoItem.playtime ?? 0)}
      </Text>
      <Text numberOfLines={1} style={styles.tallCaption}>
        {videoItem.video_text}
      </Text>
    </VideoCellContainer>
  );
}

/** A video as a row: its cover at the left, caption and length beside it. */
export function ShortVideoCell({
  videoItem,
  style,
}: Omit<Props, "videoItem"> & { videoItem?: VideoItem }) {
  const coverWidth = useWidthOf(style) * 0.362;
  if (!videoItem) return null;
  const cover = { width: coverWidth, height: (coverWidth * 14) / 25 };

  return (
    <VideoCellContainer
      videoItem={videoItem}
      style={[{ height: cover.height + 8 + 2 }, style, styles.short]}
    >
      <VideoCover imageUrl={videoItem.video_cover_image} style={cover} />
      <View style={styles.shortText}>
        <Text numberOfLines={2} style={styles.shortCaption}>
          {videoItem.video_text}
        </Text>
        <Text numberOfLines={1} style={styles.length}>
          {durationToTimeString(videoItem.playtime ?? 0)}
        </Text>
      </View>
    </VideoCellContainer>
  );
}

type CoverProps = {
  imageUrl?: string;
  showPlayIcon?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A picture with the play sign. */
function VideoCover({ imageUrl, showPlayIcon = true, style }: CoverProps) {
  const [iconSize, setIconSize] = useState(20);

  return (
    <View
      style={[styles.cover, style]}
      onLayout={({ nativeEvent: { layout } }) =>
        setIconSize(Math.min(layout.width * 0.16, 40))
      }
    >
      <RemoteImage uri={imageUrl} resizeMode="cover" style={StyleSheet.absoluteFill} />
      {showPlayIcon && (
        <Image
          source={imageAssets.screen.homePage.videoBanner.play}
          resizeMode="stretch"
          style={{ width: iconSize, height: iconSize }}
        />
      )}
    </View>
  );
}

type ContainerProps = Pick<Props, "videoItem" | "style"> & { children: ReactNode };

function VideoCellContainer({ videoItem, style, children }: ContainerProps) {
  const onVideoPress = useOpenVideoNavigation(videoItem);

  return (
    <NeomorphButton
      accessibilityLabel={videoItem.video_text || videoItem.video_title || "video"}
      style={style}
      onPress={onVideoPress}
    >
      {children}
    </NeomorphButton>
  );
}

const styles = StyleSheet.create({
  cover: {
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: 3,
  },
  tallCover: { width: "100%", borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  badge: {
    position: "absolute",
    right: 6,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 3,
    overflow: "hidden",
    fontSize: 11,
    color: "white",
    backgroundColor: "#000000CC",
  },
  tallCaption: {
    paddingHorizontal: 8,
    fontSize: 13,
    lineHeight: 29,
    color: Colors.darkText,
  },
  short: { flexDirection: "row", padding: 4, gap: 7.5 },
  shortText: { flex: 1, alignItems: "flex-start", gap: 4 },
  shortCaption: { fontSize: 13, lineHeight: 17, color: Colors.darkText },
  length: { fontSize: 12, color: "#909090" },
});
