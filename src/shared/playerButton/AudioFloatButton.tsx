import { Image, StyleSheet } from "react-native";
import { goTo } from "@/kit/navigation";
import { useAppSelector } from "@/kit/store";
import player from "@/assets/screen/Common/kiv_icon_player.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Press } from "@/widgets/Press";
import { Colors } from "@/widgets/theme";

/** Leads back to the book-audio player for as long as a book is open in it. */
export function AudioFloatButton() {
  const { translations } = useTranslate();
  const isOpen = useAppSelector((state) => state.kiv.audioPlayerOpened);

  if (!isOpen) return null;
  return (
    <Press
      accessibilityLabel={translations["Homepage.MyCloudScreen.MyAudio"]}
      hitSlop={{ top: 6 }}
      style={styles.tab}
      onPress={() => goTo("AudioPlayer", { isReturn: true })}
    >
      <Image source={player} />
    </Press>
  );
}

const styles = StyleSheet.create({
  tab: {
    position: "absolute",
    right: 0,
    bottom: 5,
    width: 56,
    height: 38,
    alignItems: "center",
    justifyContent: "center",
    borderTopLeftRadius: 30,
    borderBottomLeftRadius: 30,
    backgroundColor: `${Colors.kivTheme}B0`,
  },
});
