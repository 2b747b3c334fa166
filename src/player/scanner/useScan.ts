import { useRef, useState } from "react";
import { openWithout } from "@/kit/navigation";
import { usePage } from "@/kit/page";
import { trackFiles } from "@/data/albums/albums";
import type { AlbumVersion } from "@/data/albums/albums";
import { outdatedAlbums } from "@/data/albums/albumUpdates";
import { describeBookCode, readBookCode } from "@/data/albums/bookCode";
import type { BookPage, VideoCode } from "@/data/albums/bookCode";
import { addMyCloudVideoRecord } from "@/data/albums/videoRecord";
import { getVideo } from "@/data/client/bookMedia";
import { stepsOf } from "@/data/client/device";
import { memberID } from "@/data/member";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { log } from "@/platform/log";
import { useOpenBook, waysThere } from "../useOpenBook";

/** Milliseconds that the learner has to turn the camera away from a code that was refused. */
const restAfterAlert = 1000;

type Warning =
  | "Alert.Content.QRScanner1"
  | "Alert.Content.QRScanner2"
  | "Alert.ContentQRScan.NoVideo"
  | "Alert.Content.LoginContent2";

const report = stepsOf("QRScannerScreen");

const describe = ({ serialNumber, version, page }: BookPage) =>
  `serialNumber: ${serialNumber}, version: ${version}, page: ${page}`;
const describeUpdates = (outdated: AlbumVersion[]) =>
  JSON.stringify({
    albumANeedUpdate: outdated.includes("AAA"),
    albumBNeedUpdate: outdated.includes("ABA"),
    albumCNeedUpdate: outdated.includes("ACA"),
  });

/** Leads from a scanned code to its page's videos, or to its sound, by way of the download where that is needed. */
export function useScan() {
  const page = usePage();
  const { translations } = useTranslate();
  const alert = useAlert();
  const openBook = useOpenBook();
  const isReading = useRef(true);
  const [isBusy, setIsBusy] = useState(false);

  const readAgain = () => {
    setIsBusy(false);
    setTimeout(() => (isReading.current = true), restAfterAlert);
  };
  const warn = (text: Warning, title: "Warn" | "Error" = "Warn") =>
    alert({
      title: translations[`Alert.Title.${title}`],
      content: translations[text],
      cancelable: false,
      confirmPress: readAgain,
    });

  const download = (place: BookPage, albums: AlbumVersion[]) => {
    const downloadVersionArray = [...new Set(albums)];
    const list = JSON.stringify(downloadVersionArray);
    report("replaceToDownload", `${describe(place)}, downloadVersionArray: ${list}`);
    page.replaceWith("Download", { ...place, downloadVersionArray });
  };

  const open = async (place: BookPage) => {
    const isThere = (await trackFiles(place)).length > 0;
    const outdated = await outdatedAlbums(place.serialNumber).catch((error) => {
      log.warn("useScan", error);
      return [];
    });
    if (!page.isInFront()) return readAgain();
    const missing = isThere ? [] : [place.version];
    const step = isThere ? "onSuccess" : "onSuccess_download";
    const goOn = (reason: string) => {
      report(`${step}_${reason}`, describe(place));
      if (isThere) openBook(place, readAgain);
      else download(place, missing);
    };
    if (!isThere) report("onSuccess_not_download", "err: no track of the album");
    if (outdated.length === 0) return goOn("no_update");
    if (isThere) {
      report("onSuccess_update", `updateStatus: ${describeUpdates(outdated)}`);
    }
    alert({
      title: translations["Alert.Title.Warn"],
      content: translations["Alert.Content.IsDownloadUpdate"],
      positiveButtonText: translations["Alert.Content.DownloadUpdate"],
      cancelable: false,
      confirmPress: () => {
        const albums = [...missing, ...outdated];
        const list = JSON.stringify(albums);
        report(
          `${step}_update_confirm`,
          `${describe(place)}, updateVersionArray: ${list}`,
        );
        download(place, albums);
      },
      cancelPress: () => goOn("update_cancel"),
    });
  };

  const openVideos = async ({ serialNumber, name }: VideoCode) => {
    const body = { name, member_uid: memberID() };
    report("onSuccess_getVideo", `body: ${JSON.stringify(body)}`);
    const answer = await getVideo(body).catch(() => null);
    if (answer) report("onSuccess_getVideo_status", `status: ${answer.status}`);
    // The learner has gone elsewhere meanwhile.
    if (!page.isInFront()) return readAgain();
    if (!answer) return warn("Alert.Content.LoginContent2", "Error");
    if (answer.status === 499) return warn("Alert.ContentQRScan.NoVideo");
    if (answer.status !== 200 || !answer.results) return warn("Alert.Content.QRScanner2");
    // The videos are shown all the same.
    addMyCloudVideoRecord(serialNumber).catch((error) => log.error("useScan", error));
    openWithout([...waysThere], "VideoScreen", { serialNumber, name });
  };

  const onCode = (text: string) => {
    if (!isReading.current) return;
    isReading.current = false;
    setIsBusy(true);
    const place = readBookCode(text);
    // The text of an unknown code may be a secret, and is not reported.
    if (!place) return warn("Alert.Content.QRScanner2");
    report("onSuccess_start", `result: ${text}`);
    report("onSuccess_folder", describeBookCode(text));
    const way = "name" in place ? openVideos(place) : open(place);
    way.catch((error) => {
      log.error("useScan", error);
      warn("Alert.Content.QRScanner1");
    });
  };

  return { isBusy, onCode };
}
