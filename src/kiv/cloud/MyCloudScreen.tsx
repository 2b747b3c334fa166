import { StyleSheet } from "react-native";
import { goTo } from "@/kit/navigation";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { CloudPanel } from "@/shared/media/CloudPanel";
import { MediaFailed } from "@/shared/media/MediaFailed";
import { useKivCloud } from "@/shared/media/useKivCloud";
import { useMediaRemoval } from "@/shared/media/useMediaRemoval";
import { useCheckLoginStatus } from "@/widgets/hooks/useCheckLoginStatus";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { ScrollView } from "@/widgets/scrolling";
import { Colors } from "@/widgets/theme";
import { kivProduct } from "../kivProduct";
import { CloudList } from "./CloudList";

/** An overview, or one of its two shelves as a whole list. */
export type MyCloudPage = "allItems" | "audioItems" | "videoItems";

type Props = { myCloudPage: MyCloudPage; setMyCloudPage: (page: MyCloudPage) => void };

/** The sound and the videos of printed books that are on this phone. */
export function MyCloudScreen({ myCloudPage, setMyCloudPage }: Props) {
  const { translations } = useTranslate();
  const { checkLoginStatus } = useCheckLoginStatus();
  const { audio, video, status } = useKivCloud();
  const askRemoval = useMediaRemoval();

  const shelves = {
    audioItems: {
      title: translations["KIV.MyCloud.MyAudio"],
      data: audio.map(kivProduct),
      nullOnlyText: translations["KIV.MyCloud.NullAudio"],
    },
    videoItems: {
      title: translations["KIV.MyCloud.MyVideo"],
      data: video.map(kivProduct),
      nullOnlyText: translations["KIV.MyCloud.NullVideo"],
    },
  };
  // A press opens the scanner: sound and videos play by the codes in the printed book.
  const press = {
    onPress: () => void checkLoginStatus(() => goTo("QR")),
    onLongPress: askRemoval,
  };

  if (status === "loading") {
    return <LoadingIndicator themeColor={Colors.kivTheme} size={40} />;
  }
  if (status === "failed") return <MediaFailed themeColor={Colors.kivTheme} />;
  if (myCloudPage !== "allItems") {
    const type = myCloudPage === "audioItems" ? "voice" : "video";
    return <CloudList key={type} type={type} {...shelves[myCloudPage]} {...press} />;
  }
  return (
    <ScrollView bounces={false} contentContainerStyle={styles.page}>
      {(["audioItems", "videoItems"] as const).map((page) => (
        <CloudPanel
          key={page}
          {...shelves[page]}
          {...press}
          countColor={Colors.kivTheme}
          onShowAll={() => setMyCloudPage(page)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 60 } });
