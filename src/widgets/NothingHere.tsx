import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Text } from "./Text";
import { colors, space, type } from "./theme";

/** Stands in the place of a list without entries: in its middle, where the list fills the page. */
export function NothingHere({ text }: { text?: string }) {
  const { translations } = useTranslate();

  return (
    <View style={styles.place}>
      <Text style={styles.text}>{text ?? translations["Member.Custom.NoInfo"]}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    flexGrow: 1,
    justifyContent: "center",
    paddingVertical: space.lg * 3,
    paddingHorizontal: space.page,
  },
  text: { ...type.fs16, lineHeight: 24, textAlign: "center", color: colors.gray01 },
});
