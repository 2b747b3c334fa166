import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import { useLoaded } from "@/kit/useLoaded";
import { mediaProduct } from "@/data/albums/media";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useProductPress } from "@/shared/catalogue/press/useProductPress";
import { CloudPanel } from "@/shared/media/CloudPanel";
import { MediaFailed } from "@/shared/media/MediaFailed";
import { useKivCloud } from "@/shared/media/useKivCloud";
import { installedBooks } from "@/shared/wordBooks/state";
import { Header } from "@/widgets/headers/Header";
import { useCheckLoginStatus } from "@/widgets/hooks/useCheckLoginStatus";
import { ReadFailed } from "@/widgets/ReadFailed";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, type } from "@/widgets/theme";
import { wordProducts } from "./library";

/** What the learner keeps on the phone, with the ways to the whole lists. */
export function MyCloudScreen() {
  const { translations } = useTranslate();
  const wordBooks = useLoaded(installedBooks, {});
  const { audio, video, status } = useKivCloud();
  const { onWordBookCardPress } = useProductPress();
  const { checkLoginStatus } = useCheckLoginStatus();
  const scan = () => void checkLoginStatus(() => goTo("QR"));

  return (
    <View style={styles.page}>
      <Header
        themeColor={Colors.themeColor}
        title={translations["Homepage.MyCloudScreen.MyCloud"]}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.area}>
          {translations["Homepage.MyCloudScreen.WordZone"]}
        </Text>
        <ReadFailed of={wordBooks} />
        {wordBooks.data && (
          <CloudPanel
            title={translations["Homepage.MyCloudScreen.MyWordBook"]}
            data={wordProducts(wordBooks.data)}
            nullOnlyText={translations["Homepage.MyCloudScreen.NullWordBook"]}
            onPress={onWordBookCardPress}
            onShowAll={() => goTo("Word", { currentPage: "myCloud" })}
          />
        )}
        <Text accessibilityRole="header" style={styles.area}>
          {translations["Homepage.MyCloudScreen.KIV"]}
        </Text>
        {status === "failed" && <MediaFailed themeColor={Colors.themeColor} />}
        {status === "ready" && (
          <>
            <CloudPanel
              title={translations["Homepage.MyCloudScreen.MyAudio"]}
              data={audio.map(mediaProduct)}
              nullOnlyText={translations["Homepage.MyCloudScreen.NullAudio"]}
              onPress={scan}
              onShowAll={() => goTo("KIV", { keyWord: "1-05-01" })}
            />
            <CloudPanel
              title={translations["Homepage.MyCloudScreen.MyVideo"]}
              data={video.map(mediaProduct)}
              nullOnlyText={translations["Homepage.MyCloudScreen.NullVideo"]}
              onPress={scan}
              onShowAll={() => goTo("KIV", { keyWord: "1-05-02" })}
            />
          </>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { paddingBottom: 25 },
  area: {
    ...type.fs16B,
    marginTop: 20,
    marginHorizontal: "5%",
    color: Colors.themeColor,
  },
});
