import { useRoute } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { goBack } from "@/kit/navigation";
import { HeaderBack } from "./headers/HeaderBack";
import { Text } from "./Text";
import { colors, space, type } from "./theme";

/** Stands in for a screen that is still to come: its name and a way back. */
export const PlainPage = () => (
  <View style={styles.page}>
    <HeaderBack themeColor={colors.primary} backButtonPress={goBack} />
    <View style={styles.middle}>
      <Text accessibilityRole="header" style={styles.title}>
        {useRoute().name}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  middle: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: space.page,
  },
  title: { ...type.fs18B, color: colors.text },
});
