import { StyleSheet, View } from "react-native";
import { BackText } from "@/widgets/headers/BackText";
import { HeaderBar } from "@/widgets/headers/HeaderBar";
import { titleLine } from "@/widgets/headers/titleLine";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";

type Props = { title: string; themeColor?: string; onBack: () => void };

/** The dark band above an exam, its list of questions, its result and its explanations. */
export const ExamHeader = ({
  title,
  themeColor = constant.WORD_THEME_COLOR,
  onBack,
}: Props) => (
  <HeaderBar themeColor={themeColor}>
    <BackText color={constant.WHITE} style={styles.side} onPress={onBack} />
    <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <View style={styles.side} />
  </HeaderBar>
);

const styles = StyleSheet.create({
  side: { width: "20%" },
  title: {
    flex: 1,
    textAlign: "center",
    ...titleLine,
    fontWeight: "700",
    color: constant.WHITE,
  },
});
