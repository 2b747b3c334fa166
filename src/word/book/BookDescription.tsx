import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import type { KnownWordBook } from "@/kit/routes";
import { videoSites } from "@/data/settings";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { HtmlView } from "@/platform/html";
import { PlayerFrame } from "@/platform/playerFrame";
import DeviceDimesions from "@/widgets/DeviceDimesions";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";
import { descriptionParts } from "./descriptionParts";

/** Cover, title, author, and what the publisher writes. Nothing for a book without a text. */
export function BookDescription({ book }: { book: KnownWordBook }) {
  const { translations } = useTranslate();
  const parts = useMemo(
    () => descriptionParts(book.html_content ?? "", videoSites),
    [book.html_content],
  );

  if (parts.length === 0) return null;
  return (
    <View>
      <RemoteImage uri={book.image_url} style={styles.cover} />
      <View style={styles.heading}>
        <Text style={styles.title}>{book.slogan}</Text>
        <Text style={styles.author}>
          {translations["Word.BookDetail.Author"]}
          {book.author}
        </Text>
      </View>
      {parts.map(({ kind, content }, index) =>
        kind === "video" ? (
          <PlayerFrame key={index} address={content} style={styles.video} />
        ) : (
          <HtmlView key={index} html={content} css={look} />
        ),
      )}
    </View>
  );
}

const look = "body { padding: 0 5%; color: #1A1A1A; line-height: 1.6; }";

const { ScreenWidth } = DeviceDimesions;

const styles = StyleSheet.create({
  cover: { width: ScreenWidth, height: ScreenWidth },
  heading: { alignSelf: "center", width: "90%", marginTop: 8 },
  title: { ...type.fs20, lineHeight: 28, color: "#1A1A1A" },
  author: { ...type.fs18, marginTop: 4, color: constant.LAYER_THREE_GRAY },
  video: { width: ScreenWidth, height: (315 * ScreenWidth) / 560 },
});
