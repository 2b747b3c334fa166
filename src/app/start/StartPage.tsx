import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "@/widgets/theme";
import { Logo } from "./Logo";

/** The logo, and what stands below it. */
export const StartPage = ({ children }: { children?: ReactNode }) => (
  <View style={styles.page}>
    <View style={styles.logo}>
      <Logo />
    </View>
    <View style={styles.foot}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.themeColor },
  logo: { height: "70%", alignItems: "center", justifyContent: "center" },
  foot: {
    flex: 1,
    alignItems: "center",
    justifyContent: "flex-end",
    paddingHorizontal: 24,
    paddingBottom: 32,
  },
});
