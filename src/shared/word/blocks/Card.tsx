import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { blockStyles } from "./blockStyles";

type Props = {
  title: string;
  titleColor?: string;
  /** The content stands beside the title, not below it. */
  isLine?: boolean;
  children?: ReactNode;
};

/** What is told of a word stands on such cards. */
export const Card = ({
  title,
  titleColor = constant.WORD_TITLE_TEXT_COLOR,
  isLine,
  children,
}: Props) => (
  <View style={[blockStyles.card, isLine && styles.line]}>
    <Text accessibilityRole="header" style={[blockStyles.title, { color: titleColor }]}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
});
