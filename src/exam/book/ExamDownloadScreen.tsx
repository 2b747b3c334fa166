import { StyleSheet, View } from "react-native";
import { useParams } from "@/kit/useParams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { DownloadPage } from "@/shared/download/DownloadPage";
import { ProgressBar } from "@/shared/download/ProgressBar";
import { Text } from "@/widgets/Text";
import { Colors, constant, space, type } from "@/widgets/theme";

/** Exams are read from the service: nothing is downloaded yet, and nothing leads here. */
const progress = 0.5;

/** How the download of an exam book will look. */
export function ExamDownloadScreen() {
  const { bookTitle } = useParams<"ExamDownloadScreen">();
  const { translations } = useTranslate();

  return (
    <DownloadPage>
      <View style={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {bookTitle}
        </Text>
        <ProgressBar progress={progress} />
        <Text style={type.fs16}>
          {`${translations["Audio.Download.CompletedL"]} ${progress * 100}% `}
          {translations["Audio.Download.CompletedR"]}
        </Text>
        <Text style={styles.notice}>{translations["Audio.Download.AlertText"]}</Text>
      </View>
    </DownloadPage>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: space.md, padding: space.lg },
  title: { ...type.fs16B, textAlign: "center", color: constant.THEME_COLOR },
  notice: { ...type.fs14, lineHeight: 20, textAlign: "center", color: Colors.themeColor },
});
