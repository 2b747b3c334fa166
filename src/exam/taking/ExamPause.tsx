import { Image, StyleSheet, View } from "react-native";
import figure from "@/assets/screen/ExamArea/pause_figure.png";
import { usePage } from "@/kit/page";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";

/** Lies over an exam, which stands still until the learner leaves this page. */
export function ExamPause() {
  const { goBack } = usePage();
  const { translations } = useTranslate();

  return (
    <View style={styles.screen}>
      <Image source={figure} />
      <Text accessibilityRole="header" style={styles.title}>
        {translations["Exam.ExamPause.Stopped"]}
      </Text>
      <NeumorphismButton
        text={translations["Exam.ExamPause.Continue"]}
        neomorphStyle={styles.button}
        textStyle={type.fs16B}
        onPress={goBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: constant.BACKGROUND_COLOR,
  },
  title: {
    ...type.fs20B,
    marginTop: 24,
    marginBottom: 60,
    color: constant.LAYER_TWO_BLUE,
  },
  button: {
    minWidth: 120,
    height: 50,
    paddingHorizontal: 16,
    borderRadius: 7,
    shadowOpacity: 0.65,
  },
});
