import { StyleSheet } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";

/** The blue label before each section of an explanation. */
export function ExplanationTitle({ title }: { title?: string }) {
  const { translations } = useTranslate();

  return (
    <Text accessibilityRole="header" style={styles.title}>
      {title || translations["Exam.Explantaion.Title.Topic"]}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: {
    ...type.fs16,
    alignSelf: "flex-start",
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 8,
    overflow: "hidden",
    backgroundColor: constant.LAYER_TWO_BLUE,
    color: constant.WHITE,
  },
});
