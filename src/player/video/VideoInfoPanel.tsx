import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import { attempt } from "@/kit/failure";
import { useAppSelector } from "@/kit/store";
import picture from "@/assets/screen/KivHome/kiv_audio_list_button.png";
import { trackFiles } from "@/data/albums/albums";
import type { BookPage } from "@/data/albums/bookCode";
import type { KivVideoEntry } from "@/data/client/bookMedia";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { NeomorphImagePressButton } from "@/widgets/buttons/NeomorphImagePressButton";
import { useCheckLoginStatus } from "@/widgets/hooks/useCheckLoginStatus";
import { Text } from "@/widgets/Text";
import { constant, space, type } from "@/widgets/theme";
import { selectKiv } from "../audio/selectors";
import { useOpenBook } from "../useOpenBook";

type Props = { serialNumber: string; video: KivVideoEntry };

/** What the video is called and who teaches in it, and the way to the book's sound. */
export function VideoInfoPanel({ serialNumber, video }: Props) {
  const { translations } = useTranslate();
  const switchToAudio = useSwitchToAudio(serialNumber, video);

  return (
    <View style={styles.panel}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {video.title}
        </Text>
        <Text numberOfLines={1} style={styles.teacher}>
          {translations["Video.Teacher"]}
          {video.teacher}
        </Text>
      </View>
      <NeomorphImagePressButton
        accessibilityLabel={translations["Homepage.MyCloudScreen.MyAudio"]}
        imgSource={picture}
        hitSlop={4}
        neomorphStyle={styles.button}
        onPress={() => attempt(switchToAudio())}
      />
    </View>
  );
}

/** Gives the function that plays the book's sound or, while it isn't on the phone, opens the scanner. */
function useSwitchToAudio(serialNumber: string, { version }: KivVideoEntry) {
  const player = useAppSelector(selectKiv);
  const openBook = useOpenBook();
  const { checkLoginStatus } = useCheckLoginStatus();

  return async () => {
    const place: BookPage =
      player.serialNumber === serialNumber
        ? { serialNumber, version: player.version, page: player.page }
        : { serialNumber, version: version === "AAZ" ? "AAA" : "ABA", page: "" };
    if ((await trackFiles(place)).length > 0) openBook(place, () => {});
    else await checkLoginStatus(() => goTo("QR"));
  };
}

const styles = StyleSheet.create({
  panel: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.md,
    minHeight: 80,
    paddingHorizontal: space.md,
  },
  texts: { flex: 1, gap: space.sm },
  title: type.fs18,
  teacher: { ...type.fs14, color: constant.LAYER_TWO_GRAY },
  button: { width: 40, height: 40, borderRadius: 20 },
});
