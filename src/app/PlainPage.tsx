import { useRoute } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { goBack } from "@/kit/navigation";
import type { RouteName } from "@/kit/routes";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { HeaderBack } from "@/widgets/headers/HeaderBack";
import { Text } from "@/widgets/Text";
import { Colors, colors, space, type } from "@/widgets/theme";
import { comingTitles } from "./comingTitles";

/** Stands in for a screen that is still to come: its title and a way back. */
export function PlainPage() {
  const { translations } = useTranslate();
  const title = comingTitles[useRoute().name as RouteName];

  return (
    <View style={styles.page}>
      <HeaderBack themeColor={colors.primary} backButtonPress={goBack} />
      <View style={styles.middle}>
        {title && (
          <Text accessibilityRole="header" style={styles.title}>
            {translations[title]}
          </Text>
        )}
        <Text style={styles.note}>{translations["Alert.Content.NotReleaseYet"]}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  middle: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: space.sm,
    padding: space.page,
  },
  title: { ...type.fs18B, textAlign: "center", color: colors.text },
  note: { ...type.fs14, lineHeight: 20, textAlign: "center", color: colors.gray01 },
});
