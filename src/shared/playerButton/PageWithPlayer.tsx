import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Header } from "@/widgets/headers/Header";
import { Colors } from "@/widgets/theme";
import { AudioFloatButton } from "./AudioFloatButton";

type Props = {
  title: string;
  themeColor?: string;
  /** Otherwise Back leads where the learner came from. */
  onBack?: () => void;
  children: ReactNode;
};

/** A page with its header, from which the learner gets back to the book audio that plays. */
export const PageWithPlayer = ({
  title,
  themeColor = Colors.themeColor,
  onBack,
  children,
}: Props) => (
  <View style={styles.page}>
    <Header themeColor={themeColor} title={title} goBack={onBack} />
    {children}
    <AudioFloatButton />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
});
