import { StyleSheet, View } from "react-native";
import DeviceDimensions from "@/widgets/DeviceDimensions";
import { BackText } from "@/widgets/headers/BackText";
import { HeaderBar } from "@/widgets/headers/HeaderBar";
import { TitleText } from "@/widgets/headers/TitleText";
import { constant } from "@/widgets/theme";

type Props = { title: string; themeColor?: string; onBack: () => void };

/** The dark band above an exam, its list of questions, its result and its explanations. */
export const ExamHeader = ({
  title,
  themeColor = constant.WORD_THEME_COLOR,
  onBack,
}: Props) => (
  <HeaderBar themeColor={themeColor}>
    <BackText color={constant.WHITE} style={styles.back} onPress={onBack} />
    <TitleText text={title} width={titleWidth} style={styles.title} />
    <View style={styles.balance} />
  </HeaderBar>
);

const titleWidth = DeviceDimensions.ScreenWidth * 0.9 * 0.75;

const styles = StyleSheet.create({
  back: { minWidth: "20%", paddingRight: 8 },
  /** Keeps a short title in the middle, and gives way to a long one. */
  balance: { width: "20%", flexShrink: 1 },
  title: { flexGrow: 1, flexShrink: 0, maxWidth: "75%", textAlign: "center" },
});
