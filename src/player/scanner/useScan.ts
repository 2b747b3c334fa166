import { useRef, useState } from "react";
import { replaceWith } from "@/kit/navigation";
import { trackFiles } from "@/data/albums/albums";
import type { AlbumVersion } from "@/data/albums/albums";
import { outdatedAlbums } from "@/data/albums/albumUpdates";
import { readBookCode } from "@/data/albums/bookCode";
import type { BookPage } from "@/data/albums/bookCode";
import { addLogs } from "@/data/client/device";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { log } from "@/platform/log";
import { useOpenBook } from "../useOpenBook";

/** So long the learner has to turn the camera away from a code that was refused. */
const restAfterAlert = 1000;

const report = (step: string, place: object) =>
  void addLogs({
    endpoint: `QRScannerScreen_${step}`,
    request_body: JSON.stringify(place),
  });

/** Leads from a scanned code to its page's sound, by way of the download where that is needed. */
export function useScan() {
  const { translations } = useTranslate();
  const alert = useAlert();
  const openBook = useOpenBook();
  const isReading = useRef(true);
  const [isBusy, setIsBusy] = useState(false);

  const readAgain = () => {
    setIsBusy(false);
    setTimeout(() => (isReading.current = true), restAfterAlert);
  };
  const warn = (text: "Alert.Content.QRScanner1" | "Alert.Content.QRScanner2") =>
    alert({
      title: translations["Alert.Title.Warn"],
      content: translations[text],
      cancelable: false,
      confirmPress: readAgain,
    });

  const play = (place: BookPage) => {
    report("openPlayer", place);
    openBook(place, readAgain);
  };
  const download = (place: BookPage, albums: AlbumVersion[]) => {
    const downloadVersionArray = [...new Set(albums)];
    report("replaceToDownload", { ...place, downloadVersionArray });
    replaceWith("Download", { ...place, downloadVersionArray });
  };

  const open = async (place: BookPage) => {
    const isThere = (await trackFiles(place)).length > 0;
    const outdated = await outdatedAlbums(place.serialNumber).catch((error) => {
      log.warn("useScan", error);
      return [];
    });
    const missing = isThere ? [] : [place.version];
    const goOn = () => (isThere ? play(place) : download(place, missing));
    if (outdated.length === 0) return goOn();
    alert({
      title: translations["Alert.Title.Warn"],
      content: translations["Alert.Content.IsDownloadUpdate"],
      positiveButtonText: translations["Alert.Content.DownloadUpdate"],
      cancelable: false,
      confirmPress: () => download(place, [...missing, ...outdated]),
      cancelPress: goOn,
    });
  };

  const onCode = (text: string) => {
    if (!isReading.current) return;
    isReading.current = false;
    setIsBusy(true);
    const place = readBookCode(text);
    // What it says may be a secret, and is told to nobody.
    if (!place) return warn("Alert.Content.QRScanner2");
    report("onSuccess", place);
    open(place).catch((error) => {
      log.error("useScan", error);
      warn("Alert.Content.QRScanner1");
    });
  };

  return { isBusy, onCode };
}
