import { StyleSheet } from "react-native";
import { usePage } from "@/kit/page";
import { Press } from "../Press";
import { Text } from "../Text";
import { constant } from "../theme";
import { HeaderBar } from "./HeaderBar";
import { SearchAndScan } from "./SearchAndScan";
import { titleLine } from "./titleLine";

type Props = { themeColor: string; title: string };

/** A header whose title leads back. */
export function HeaderTitle({ themeColor, title }: Props) {
  const { goBack } = usePage();

  return (
    <HeaderBar themeColor={themeColor}>
      <Press accessibilityRole="button" style={styles.place} onPress={goBack}>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Press>
      <SearchAndScan />
    </HeaderBar>
  );
}

const styles = StyleSheet.create({
  place: { flexShrink: 1, minHeight: 44, justifyContent: "center", paddingRight: 8 },
  title: { ...titleLine, fontWeight: "700", color: constant.WHITE },
});
