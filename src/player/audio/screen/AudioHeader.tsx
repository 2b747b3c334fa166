import { StyleSheet } from "react-native";
import { BackText } from "@/widgets/headers/BackText";
import { HeaderBar } from "@/widgets/headers/HeaderBar";
import { SearchAndScan } from "@/widgets/headers/SearchAndScan";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";

type Props = {
  themeColor: string;
  title: string;
  goBack?: () => void;
  onSearch: () => void;
  beforeScan: () => void;
};

/** Of the players of a printed book's sound and videos. */
export const AudioHeader = ({ themeColor, title, goBack, ...icons }: Props) => (
  <HeaderBar themeColor={themeColor}>
    <BackText color={constant.WHITE} style={styles.side} onPress={goBack} />
    <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <SearchAndScan {...icons} style={styles.side} />
  </HeaderBar>
);

const styles = StyleSheet.create({
  side: { width: "22%" },
  title: {
    ...type.fs18B,
    flex: 1,
    lineHeight: 26,
    textAlign: "center",
    color: constant.WHITE,
  },
});
