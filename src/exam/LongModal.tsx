import { StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import type { ReactNode } from "react";
import { Press } from "@/widgets/Press";
import { Colors } from "@/widgets/theme";

type Props = {
  /** A press beside the card. */
  onElsewherePress?: () => void;
  cardStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A tall card over a darkened screen. */
export const LongModal = ({ onElsewherePress, cardStyle, children }: Props) => (
  <View style={styles.screen}>
    {onElsewherePress && (
      <Press aria-hidden style={styles.beside} onPress={onElsewherePress} />
    )}
    <View style={[styles.card, cardStyle]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  beside: StyleSheet.absoluteFill,
  card: {
    flex: 1,
    marginHorizontal: "9.3%",
    marginVertical: "14.7%",
    borderRadius: 9,
    overflow: "hidden",
    backgroundColor: Colors.background,
  },
});
