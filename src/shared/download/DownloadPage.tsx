import { useEffect, useRef, useState } from "react";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import popupPicture from "@/assets/figure/popup_photo_download.png";
import { usePage } from "@/kit/page";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { keepAwake } from "@/platform/keepAwake";
import { HeaderBack } from "@/widgets/headers/HeaderBack";
import { useBackHandler } from "@/widgets/hooks/useBackHandler";
import { AlertModal } from "@/widgets/modals/AlertModal";
import { ScrollView } from "@/widgets/scrolling";
import { constant } from "@/widgets/theme";
import { DownloadBanners } from "./DownloadBanners";

type Props = {
  themeColor?: string;
  /** Only then there is something to lose by leaving. */
  isRunning?: boolean;
  children: ReactNode;
};

/** Banners over a download that is under way. Whoever wants to leave is asked first. */
export function DownloadPage({
  themeColor = constant.THEME_COLOR,
  isRunning = true,
  children,
}: Props) {
  const { goBack } = usePage();
  const { translations } = useTranslate();
  const [isLeaving, setIsLeaving] = useState(false);
  const content = useRef<ScrollView>(null);

  useEffect(() => keepAwake(), []);
  const leave = () => (isRunning ? setIsLeaving(true) : goBack());
  useBackHandler(() => {
    leave();
    return true;
  });

  return (
    <View style={styles.page}>
      <HeaderBack themeColor={themeColor} backButtonPress={leave} />
      <ScrollView
        ref={content}
        contentContainerStyle={styles.content}
        // Small phones have no room for all of it: what matters stands at the end.
        onContentSizeChange={() => content.current?.scrollToEnd({ animated: false })}
      >
        <DownloadBanners />
        {children}
      </ScrollView>
      <AlertModal
        isAlertModal={isLeaving}
        setIsAlertModal={setIsLeaving}
        imgUrl={popupPicture}
        textContent={translations["Alert.Content.DownloadBack"]}
        checkClick={goBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
  content: { flexGrow: 1 },
});
