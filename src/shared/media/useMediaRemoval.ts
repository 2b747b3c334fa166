import { attempt } from "@/kit/failure";
import { useAppDispatch } from "@/kit/store";
import { albumTitle, letterOf } from "@/data/albums/albums";
import type { AlbumVersion } from "@/data/albums/albums";
import { discsOf } from "@/data/albums/mediaOnPhone";
import type { Product } from "@/data/catalogue";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { showAlert } from "@/platform/alert";
import { actions as kivCloud } from "./state";

/** Gives the function that asks whether a book's sound or video is to leave the phone, and removes it. */
export function useMediaRemoval() {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const alert = useAlert();
  const question = (name = "") => `${translations["Alert.Content.IsRemove"]}${name}？`;

  const askForAll = (name: string | undefined, remove: () => void) =>
    alert({
      title: translations["Alert.Title.Warn"],
      content: question(`「${name}」`),
      cancelPress: null,
      confirmPress: remove,
    });

  /** Of a book with two albums, the learner chooses which one goes. */
  const askWhich = (book: Product, discs: AlbumVersion[]) =>
    showAlert({
      title: translations["Alert.Title.Check"],
      message: question(`「${book.name}」`),
      cancelable: true,
      buttons: [
        { text: translations["Alert.Title.Cancel"], style: "cancel" },
        ...discs.map((disc) => ({
          text:
            translations["Alert.Button.DeleteAblum"] +
            (albumTitle(book, disc) || letterOf(disc)),
          onPress: () =>
            alert({
              title: translations["Alert.Title.Check"],
              content: question(),
              cancelPress: null,
              confirmPress: () => dispatch(kivCloud.removeCD(book.id, disc)),
            }),
        })),
      ],
    });

  const checkRemoveCD = async (book: Product) => {
    const discs = await discsOf(book.id);
    if (discs.length === 2) askWhich(book, discs);
    else askForAll(book.name, () => dispatch(kivCloud.removeCD(book.id, "all")));
  };
  const checkRemoveVideo = ({ id, video_text }: Product) =>
    askForAll(video_text, () => dispatch(kivCloud.removeVideo(id)));

  return (item: Product) =>
    item.type === "video" ? checkRemoveVideo(item) : attempt(checkRemoveCD(item));
}
