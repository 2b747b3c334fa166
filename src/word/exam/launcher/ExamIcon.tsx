import { Image, StyleSheet } from "react-native";
import picture from "@/assets/screen/WordLock/word_icon_test.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";

/** The floating button that leads to the word exam. */
export function ExamIcon({ toggleModal }: { toggleModal: () => void }) {
  const { translations } = useTranslate();

  return (
    <Press style={styles.button} onPress={toggleModal}>
      <Image source={picture} style={styles.picture} />
      <Text numberOfLines={1} style={styles.label}>
        {translations["Word.UnlockMain.Exam"]}
      </Text>
    </Press>
  );
}

const size = 65;

/** How much of the screen's lower right corner it takes, from either edge. */
export const examIconRoom = constant.FLOAT_BUTTON_SPACE + size;

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: constant.FLOAT_BUTTON_SPACE,
    bottom: constant.FLOAT_BUTTON_SPACE,
    width: size,
    height: size,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: size / 2,
    backgroundColor: constant.THEME_COLOR,
  },
  picture: { width: 36, height: 36, marginTop: -4 },
  label: { marginTop: -4, fontSize: 13, color: constant.WHITE },
});
