import { openWithout } from "@/kit/navigation";
import { useAppDispatch } from "@/kit/store";
import type { BookPage } from "@/data/albums/bookCode";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { actions as kiv } from "./audio/state";

/**
 * The pages that may lie on the way to a book's sound or videos. They close when it opens: Back
 * then leads to none of them.
 */
export const waysThere = ["QR", "Download", "VideoScreen", "AudioPlayer"] as const;

/** Gives the function that plays a page of a book on the phone, and shows the player. */
export function useOpenBook() {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const alert = useAlert();

  return (place: BookPage, afterFailure: () => void) =>
    dispatch(
      kiv.navigateKIV(place, {
        onOpen: () => openWithout([...waysThere], "AudioPlayer"),
        onFail: () =>
          alert({
            title: translations["Alert.Title.Warn"],
            content: translations["Alert.Content.QRScanner1"],
            cancelable: false,
            confirmPress: afterFailure,
          }),
      }),
    );
}
