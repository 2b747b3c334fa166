import { Image, StyleSheet } from "react-native";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import muted from "@/assets/screen/Word/word_icon_mute.png";
import speaking from "@/assets/screen/Word/word_icon_speaker2.png";
import { controlLabels } from "@/shared/voice/controlLabels";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Press } from "@/widgets/Press";
import { constant } from "@/widgets/theme";
import { actions as word } from "../state";

/** Whether a tap on a word speaks it. Holds for all lists until the app ends. */
export function MuteIcon() {
  const { langKey } = useTranslate();
  const dispatch = useAppDispatch();
  const isMuted = useAppSelector((state) => state.word.wordListMute);

  return (
    <Press
      accessibilityRole="switch"
      accessibilityLabel={controlLabels[langKey].mute}
      aria-checked={isMuted}
      style={styles.button}
      onPress={() => dispatch(word.updateState({ wordListMute: !isMuted }))}
    >
      <Image source={isMuted ? muted : speaking} style={styles.picture} />
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: constant.MUTE_BUTTON_RIGHT_SPACE,
    bottom: constant.MUTE_BUTTON_BOTTOM_SPACE,
    width: 42,
    height: 42,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 21,
    backgroundColor: constant.THEME_COLOR,
  },
  picture: { width: 24, height: 24 },
});
