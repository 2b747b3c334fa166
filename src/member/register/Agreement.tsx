import { StyleSheet, View } from "react-native";
import { userAgreementAddress } from "@/data/settings";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { openAddress } from "@/platform/addresses";
import { Icon } from "@/widgets/Icon";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, colors, space, type } from "@/widgets/theme";

type Props = { isAgreed: boolean; onToggle: () => void };

export function Agreement({ isAgreed, onToggle }: Props) {
  const { translations } = useTranslate();

  return (
    <View style={styles.row}>
      <Press
        accessibilityRole="checkbox"
        aria-checked={isAgreed}
        style={styles.box}
        onPress={onToggle}
      >
        <Icon
          name={isAgreed ? "check-circle" : "circle"}
          size={24}
          color={isAgreed ? Colors.themeColor : colors.gray01}
        />
        <Text style={styles.text}>
          {translations["Login.MemberRegister.ProtocolTitle"]}
        </Text>
      </Press>
      <Press
        accessibilityRole="link"
        style={styles.link}
        onPress={() => void openAddress(userAgreementAddress)}
      >
        <Text style={styles.linkText}>
          {translations["Login.MemberRegister.ProtocolLink"]}
        </Text>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: space.sm,
  },
  box: { flexDirection: "row", alignItems: "center", gap: space.sm, minHeight: 44 },
  text: { ...type.fs14, color: Colors.darkText },
  link: { minHeight: 44, justifyContent: "center" },
  linkText: { ...type.fs14, textDecorationLine: "underline", color: Colors.themeColor },
});
