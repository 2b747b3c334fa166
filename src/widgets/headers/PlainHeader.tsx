import { StyleSheet, View } from "react-native";
import { constant } from "../theme";
import { BackText } from "./BackText";
import { HeaderBar } from "./HeaderBar";
import { TitleText } from "./TitleText";

type Props = { themeColor: string; title: string; goBack?: () => void };

/** A header without icons: a long title may take their room. */
export const PlainHeader = ({ themeColor, title, goBack }: Props) => (
  <HeaderBar themeColor={themeColor}>
    <BackText color={constant.WHITE} style={styles.back} onPress={goBack} />
    <TitleText text={title} widthBeside={82} style={styles.title} />
    <View style={styles.balance} />
  </HeaderBar>
);

const styles = StyleSheet.create({
  back: { minWidth: 70, paddingRight: 8 },
  title: { flexGrow: 1, flexShrink: 1, textAlign: "center" },
  /** Keeps a short title in the middle. A long one leaves it nothing. */
  balance: { flexGrow: 1000, maxWidth: 70 },
});
