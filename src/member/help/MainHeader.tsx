import { StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import { Text } from "@/widgets/Text";
import { Colors, constant, space, type } from "@/widgets/theme";

type Props = { text: string; style?: StyleProp<ViewStyle> };

/** The caption of a part of the help centre. */
export const MainHeader = ({ text, style }: Props) => (
  <View style={[styles.caption, style]}>
    <Text accessibilityRole="header" style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  caption: {
    paddingTop: space.lg,
    paddingBottom: space.sm,
    borderBottomWidth: 1,
    borderBottomColor: Colors.neomorph.dark,
  },
  text: { ...type.fs20B, lineHeight: 28, color: constant.BLACK },
});
