import { StyleSheet } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Text } from "./Text";
import { colors, space, type } from "./theme";

/** Stands below a list: nothing more comes. */
export const ScrollViewFooter = () => (
  <Text style={styles.text}>
    {useTranslate().translations["Homepage.HomepageScreen.NoMoreContent"]}
  </Text>
);

const styles = StyleSheet.create({
  text: { ...type.fs14, padding: space.md, textAlign: "center", color: colors.gray01 },
});
