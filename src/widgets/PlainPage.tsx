import { useRoute } from "@react-navigation/native";
import { Pressable, StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { goBack } from "@/app/kit/navigation";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Text } from "./Text";
import { colors, space, type } from "./theme";

/** Stands in for a screen that is still to come: its name and a way back. */
export function PlainPage() {
  const { name } = useRoute();
  const { translations } = useTranslate();

  return (
    <SafeAreaView style={styles.page}>
      <Pressable accessibilityRole="button" style={styles.back} onPress={goBack}>
        <Text style={styles.backText}>‹ {translations["Common.HeaderBack.BackBtn"]}</Text>
      </Pressable>
      <View style={styles.middle}>
        <Text accessibilityRole="header" style={styles.title}>
          {name}
        </Text>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  back: { minHeight: 44, justifyContent: "center", paddingHorizontal: space.page },
  backText: { ...type.fs16, color: colors.text },
  middle: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: space.page,
  },
  title: { ...type.fs18B, color: colors.text },
});
