import type { ReactNode } from "react";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { PageWithPlayer } from "@/shared/playerButton/PageWithPlayer";
import { ScrollView } from "@/widgets/scrolling";

/** The page of one event. */
export function AdPage({ children }: { children: ReactNode }) {
  const { translations } = useTranslate();

  return (
    <PageWithPlayer
      themeColor="#ff3c00"
      title={translations["Notification.Screen.Strong"]}
    >
      <ScrollView bounces={false}>{children}</ScrollView>
    </PageWithPlayer>
  );
}
