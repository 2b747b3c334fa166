import { StyleSheet, View } from "react-native";
import { anewAtEachOpening } from "@/kit/anewAtEachOpening";
import { useParams } from "@/kit/useParams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { DownloadPage } from "@/shared/download/DownloadPage";
import { ProgressBar } from "@/shared/download/ProgressBar";
import { Text } from "@/widgets/Text";
import { Colors, constant, space, type } from "@/widgets/theme";
import { DownloadFailed } from "./DownloadFailed";
import { useInstallation } from "./useInstallation";

/** Installs a word book, or its newer version, and leads to its levels. */
export const WordDownloadScreen = anewAtEachOpening(function WordDownload() {
  const { bookTitle } = useParams<"WordDownloadScreen">();
  const { translations } = useTranslate();
  const { progress, fault, install } = useInstallation();

  return (
    <DownloadPage isRunning={!fault}>
      <View style={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {bookTitle}
        </Text>
        <ProgressBar progress={progress} />
        <Text style={styles.figure}>已完成: {Math.trunc(progress * 100)}%</Text>
        {fault ? (
          <DownloadFailed fault={fault} onRetry={install} />
        ) : (
          <Text style={styles.notice}>{translations["Audio.Download.AlertText"]}</Text>
        )}
      </View>
    </DownloadPage>
  );
});

const styles = StyleSheet.create({
  content: {
    alignItems: "center",
    gap: space.md,
    paddingHorizontal: space.page,
    paddingVertical: space.lg,
  },
  title: { ...type.fs18B, textAlign: "center", color: constant.THEME_COLOR },
  figure: { ...type.fs16, color: Colors.darkText, fontVariant: ["tabular-nums"] },
  notice: { ...type.fs14, lineHeight: 20, textAlign: "center", color: Colors.themeColor },
});
