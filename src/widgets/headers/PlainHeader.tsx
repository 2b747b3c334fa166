import { StyleSheet, View } from "react-native";
import DeviceDimensions from "../DeviceDimensions";
import { constant } from "../theme";
import { BackText } from "./BackText";
import { HeaderBar } from "./HeaderBar";
import { TitleText } from "./TitleText";

type Props = { themeColor: string; title: string; goBack?: () => void };

/** Without icons, whose place a long title may take. */
export const PlainHeader = ({ themeColor, title, goBack }: Props) => (
  <HeaderBar themeColor={themeColor}>
    <BackText color={constant.WHITE} style={styles.back} onPress={goBack} />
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
