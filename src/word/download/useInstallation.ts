import { useEffect, useEffectEvent, useState } from "react";
import { usePage } from "@/kit/page";
import { nothingLoaded, loadedFor } from "@/kit/loaded";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import { stepsOf } from "@/data/client/device";
import { addDownloadTimes } from "@/data/client/wordBooks";
import { memberID } from "@/data/member";
import { log } from "@/platform/log";
import { actions as word } from "../state";

const place = "WordDownloadContain";
const report = stepsOf(place);

/** Runs the installation, tells how far it has come, and opens the levels at its end. */
export function useInstallation() {
  const page = usePage();
  const { bookCode, bookTitle, bookData, update } = useParams<"WordDownloadScreen">();
  const dispatch = useAppDispatch();
  const installation = useAppSelector((state) => state.word.installation);
  // Until this page has started its installation, the store may hold the outcome of an earlier one.
  const [isStarted, setIsStarted] = useState(false);
  const { status, data } = isStarted ? loadedFor(installation, bookCode) : nothingLoaded;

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
    report("download_complete", `download complete, bookCode: ${bookCode}`);
    const levels = { bookData, bookId: null, bookTitle, bookCode, updated: true };
    if (page.isInFront()) page.goOnTo("Unlock", levels);
    else page.goBack();
  });

  useEffect(() => start(), []);
  useEffect(() => {
    if (status === "ready") openLevels();
  }, [status]);

  return { progress: data?.progress ?? 0, fault: data?.fault ?? null, install };
}
