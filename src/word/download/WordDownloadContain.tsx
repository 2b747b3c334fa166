import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { emptyPlace, heldOf } from "@/kit/place";
import { goOnTo } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import { addLogs } from "@/data/client/device";
import { addDownloadTimes } from "@/data/client/wordBooks";
import { memberID } from "@/data/member";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { log } from "@/platform/log";
import { ProgressBar } from "@/shared/download/ProgressBar";
import { Text } from "@/widgets/Text";
import { Colors, constant, space, type } from "@/widgets/theme";
import { actions as word } from "../state";
import { DownloadFailed } from "./DownloadFailed";

const place = "WordDownloadContain";

/** Runs the installation, shows how far it has come, and opens the levels at its end. */
export function WordDownloadContain() {
  const { bookCode, bookTitle, bookData, update } = useParams<"WordDownloadScreen">();
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const installation = useAppSelector((state) => state.word.installation);
  // What the store tells before that is about an earlier installation.
  const [isStarted, setIsStarted] = useState(false);
  const { status, data: progress } = isStarted
    ? heldOf(installation, bookCode)
    : emptyPlace;

  const install = () => {
    dispatch(word.installWordBook(bookCode, update, place));
    setIsStarted(true);
  };
  const start = useEffectEvent(() => {
    install();
    if (update) return;
    addDownloadTimes(bookCode, memberID()).catch((error) => log.warn(place, error));
  });
  const openLevels = useEffectEvent(() => {
    void addLogs({
      endpoint: `${place}_download_complete`,
      request_body: `download complete, bookCode: ${bookCode}`,
    });
    goOnTo("Unlock", { bookData, bookId: null, bookTitle, bookCode, updated: true });
  });

  useEffect(() => start(), []);
  useEffect(() => {
    if (status === "ready") openLevels();
  }, [status]);

  const shown = progress ?? 0;

  return (
    <View style={styles.content}>
      <Text accessibilityRole="header" style={styles.title}>
        {bookTitle}
      </Text>
      <ProgressBar progress={shown} />
      <Text style={styles.figure}>已完成: {Math.trunc(shown * 100)}%</Text>
      {status === "failed" ? (
        <DownloadFailed onRetry={install} />
      ) : (
        <Text style={styles.notice}>{translations["Audio.Download.AlertText"]}</Text>
      )}
    </View>
  );
}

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
