import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { goBack } from "@/kit/navigation";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { AudioFloatButton } from "@/shared/playerButton/AudioFloatButton";
import { Header } from "@/widgets/headers/Header";
import { ScrollView } from "@/widgets/scrolling";
import { Colors } from "@/widgets/theme";

/** The page of one event. */
export function AdPage({ children }: { children: ReactNode }) {
  const { translations } = useTranslate();

  return (
    <View style={styles.page}>
      <Header
        themeColor="#ff3c00"
        title={translations["Notification.Screen.Strong"]}
        goBack={goBack}
      />
      <ScrollView bounces={false}>{children}</ScrollView>
      <AudioFloatButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
});
