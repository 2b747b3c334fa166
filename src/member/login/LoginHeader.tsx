import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { BackText } from "@/widgets/headers/BackText";
import { HeaderBar } from "@/widgets/headers/HeaderBar";
import { titleLine } from "@/widgets/headers/titleLine";
import { Text } from "@/widgets/Text";
import { Colors, constant } from "@/widgets/theme";

export function LoginHeader() {
  const { translations } = useTranslate();

  return (
    <HeaderBar themeColor={Colors.themeColor}>
      <View style={styles.side}>
        <BackText color={constant.WHITE} />
      </View>
      <Text accessibilityRole="header" style={styles.title}>
        {translations["Login.MemberLogion.MemberLogion"]}
      </Text>
      <View style={styles.side} />
    </HeaderBar>
  );
}

const styles = StyleSheet.create({
  side: { minWidth: "20%" },
  title: {
    ...titleLine,
    flex: 1,
    textAlign: "center",
    fontWeight: "bold",
    color: constant.WHITE,
  },
});
