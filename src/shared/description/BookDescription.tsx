import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import DeviceDimensions from "@/widgets/DeviceDimensions";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";
import { Description } from "./Description";

type Props = { imageUrl?: string; name?: string; author?: string; html?: string };

/** Cover, title, author, and what the publisher writes. */
export function BookDescription({ imageUrl, name, author, html = "" }: Props) {
  const { translations } = useTranslate();

  return (
    <View>
      <RemoteImage uri={imageUrl} style={styles.cover} />
      <View style={styles.heading}>
        <Text style={styles.title}>{name}</Text>
        <Text style={styles.author}>
          {translations["Word.BookDetail.Author"]}
          {author}
        </Text>
      </View>
      <Description html={html} />
    </View>
  );
}

const styles = StyleSheet.create({
  /** Nearly square windows, as of unfolded phones, show the title below it, too. */
  cover: {
    width: "100%",
    // Phones make it as narrow as its greatest height.
    alignSelf: "center",
    aspectRatio: 1,
    maxHeight: DeviceDimensions.ScreenHeight * 0.6,
  },
  heading: { alignSelf: "center", width: "90%", marginTop: 8 },
  title: { ...type.fs20, lineHeight: 28, color: "#1A1A1A" },
  author: { ...type.fs18, marginTop: 4, color: constant.GRAY_TEXT },
});
