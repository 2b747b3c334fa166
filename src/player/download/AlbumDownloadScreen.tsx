import { StyleSheet, View } from "react-native";
import { useParams } from "@/kit/useParams";
import { useQuery } from "@/kit/useQuery";
import { Book } from "@/data/Book";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { DownloadPage } from "@/shared/download/DownloadPage";
import { ProgressBar } from "@/shared/download/ProgressBar";
import { Text } from "@/widgets/Text";
import { Colors, constant, space, type } from "@/widgets/theme";
import { report, useAlbumDownload } from "./useAlbumDownload";

/** Brings a printed book's audio onto the phone, and leads to the page that was scanned. */
export const AlbumDownloadScreen = () => (
  <DownloadPage themeColor={Colors.kivTheme}>
    <AlbumDownload />
  </DownloadPage>
);

function AlbumDownload() {
  const { translations } = useTranslate();
  const { serialNumber } = useParams<"Download">();
  const { data: book } = useQuery(() => readBook(serialNumber), serialNumber);
  const { progress, status } = useAlbumDownload();

  return (
    <View style={styles.content}>
      <Text accessibilityRole="header" style={styles.title}>
        {book?.slogan}
      </Text>
      <ProgressBar progress={progress} color={Colors.kivTheme} />
      <Text style={styles.status}>{status}</Text>
      <Text style={styles.notice}>{translations["Audio.Download.AlertText"]}</Text>
    </View>
  );
}

/** The service hears of how it went. */
async function readBook(serialNumber: string) {
  try {
    const book = await Book.book(serialNumber);
    report("getBookData", `bookName: ${book?.slogan}`);
    return book;
  } catch (error) {
    report("getBookData_error", `err: ${error}`);
    throw error;
  }
}

const styles = StyleSheet.create({
  content: {
    alignItems: "center",
    gap: space.md,
    paddingHorizontal: space.page,
    paddingVertical: space.lg,
  },
  title: { ...type.fs18B, minHeight: 24, textAlign: "center", color: Colors.darkText },
  status: {
    ...type.fs12,
    lineHeight: 18,
    minHeight: 36,
    textAlign: "center",
    color: constant.LAYER_ONE_GRAY,
    fontVariant: ["tabular-nums"],
  },
  notice: { ...type.fs14, lineHeight: 20, textAlign: "center", color: Colors.themeColor },
});
