import type { ReactNode } from "react";
import { Image, Platform, StyleSheet, View } from "react-native";
import { Colors, constant, space } from "@/widgets/theme";

type Props = {
  /** A picture of the app. */
  iconSource: number;
  children: ReactNode;
};

/** A line of a member's profile: what it is about, and where it is told. */
export const IconRow = ({ iconSource, children }: Props) => (
  <View style={styles.row}>
    <Image source={iconSource} tintColor={Colors.themeColor} style={styles.icon} />
    {children}
  </View>
);

export const rowLook = StyleSheet.create({
  line: {
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    paddingHorizontal: Platform.OS === "android" ? 11 : 15,
    borderWidth: 0,
    borderBottomWidth: 1,
    borderBottomColor: "#DDDDDD",
  },
  empty: { fontSize: 16, color: constant.LAYER_THREE_GRAY },
  chosen: { fontSize: 16, color: constant.BLACK },
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.sm },
  icon: { width: 24, height: 24 },
});
