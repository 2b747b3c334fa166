import { StyleSheet, View } from "react-native";
import videocam from "@/assets/screen/KivHome/kiv_icon_videocam_m.png";
import type { ContentBook } from "@/data/Book";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { RoundButton } from "../samples/RoundButton";
import { SamplesButton } from "../samples/SamplesButton";
import { clipsOf } from "../samples/useSamples";
import { useOpenVideo } from "../useOpenVideo";

type Props = { book: Pick<ContentBook, "code" | "voice_url" | "video_url"> };

/** What of a book can be heard and seen before it is bought. */
export function ShopPlay({ book }: Props) {
  const { translations } = useTranslate();
  const openVideo = useOpenVideo();
  const { code: bookCode, voice_url, video_url: videoUrl } = book;

  return (
    <View style={styles.row}>
      <SamplesButton clips={clipsOf(voice_url)} />
      {videoUrl ? (
        <RoundButton
          accessibilityLabel={translations["KIV.TopList.FilterOptionItem.Video"]}
          picture={videocam}
          onPress={() => openVideo({ videoUrl, bookCode, previousScreen: "ShopPlay" })}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", gap: 24, marginVertical: 17 },
});
