import { useRoute } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { goTo } from "@/kit/navigation";
import { Book } from "@/data/Book";
import { addLogs } from "@/data/client/device";
import { Word } from "@/data/words/Word";
import { wordBookInstallTime } from "@/data/words/wordBookInstaller";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { log } from "@/platform/log";
import { isNewUpdate } from "./isNewUpdate";

/** Offers the newer version of an installed book, once for each opening. */
export function useUpdateCheck(bookCode: string, bookTitle: string, isNeeded: boolean) {
  // Each opening of the page gives it a new `params` object, also when it is open already.
  const opening = useRoute().params;
  const { translations } = useTranslate();
  const alertAction = useAlert();

  const offer = useEffectEvent(() =>
    alertAction({
      title: translations["Alert.Title.Warn"],
      content: translations["Alert.Content.IsDownloadWordBookUpdate"],
      positiveButtonText: translations["Alert.Content.DownloadUpdate"],
      cancelPress: null,
      confirmPress: () => {
        void addLogs({
          endpoint: "UnlockScreen_checkIfNeedUpdate_confirmPress",
          request_body: `有更新檔，前往下載，bookTitle: ${bookTitle}, bookCode: ${bookCode}`,
        });
        goTo("WordDownloadScreen", { bookTitle, bookCode, update: true });
      },
    }),
  );

  useEffect(() => {
    if (!isNeeded) return;
    let isLeft = false;
    hasNewerVersion(bookCode).then(
      (isNewer) => isNewer && !isLeft && offer(),
      (error) => log.warn("update check", error),
    );
    return () => {
      isLeft = true;
    };
  }, [opening, bookCode, isNeeded]);
}

/** A book that is only being installed now has no version yet. */
async function hasNewerVersion(bookCode: string): Promise<boolean> {
  if (!(await Word.isWordBookDownloaded(bookCode))) return false;
  const [installed, book] = await Promise.all([
    wordBookInstallTime(bookCode),
    Book.book(bookCode),
  ]);
  return isNewUpdate(installed, book?.lastUpdateTimeWordBook);
}
