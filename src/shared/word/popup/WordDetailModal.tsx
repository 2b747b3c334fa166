import { useState } from "react";
import { languageCodes } from "@/data/languageCodes";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { _filterJpWord } from "@/data/textTools";
import { useAlert } from "@/i18n/useAlert";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { log } from "@/platform/log";
import { Colors } from "@/widgets/theme";
import { lookOf } from "../looks";
import { WordBody } from "../WordBody";
import { useWordBookNav } from "./useWordBookNav";
import { WordSheet } from "./WordSheet";

type Props = {
  modalVisible: boolean;
  closeModalCallback: () => void;
  /** May be null as soon as the pop-up closes. */
  word: DecoratedWord | null;
  /** The word area's theme colour gives its look; any other gives that of the home page. */
  colorStyle?: string;
  /** Of a sheet below this one, which goes too when the learner leaves for the book. */
  setFavoriteModalVisible?: (isVisible: boolean) => void;
};

/**
 * Conversations explain words of these languages, too. The learner may not have the level of such a
 * word, so its button leads to the book's page.
 */
const related: readonly number[] = [
  languageCodes.LANGUAGE_CODE_ENGLISH,
  languageCodes.LANGUAGE_CODE_JAPAN,
  languageCodes.LANGUAGE_CODE_KOREA,
];

/** All about one word over any screen, and the way to its book. */
export function WordDetailModal({
  modalVisible,
  closeModalCallback,
  word,
  colorStyle,
  setFavoriteModalVisible,
}: Props) {
  const { translations } = useTranslate();
  const alert = useAlert();
  const { goBookDetailNav, goListNav } = useWordBookNav();
  const look = lookOf(colorStyle);
  // The last word stays on view while the sheet leaves.
  const [shown, setShown] = useState(word);
  if (word && word !== shown) setShown(word);
  if (!shown) return null;

  const openBook = async () => {
    const { book_code, relateWordPopup, languageCode } = shown;
    try {
      if (book_code && relateWordPopup && related.includes(languageCode)) {
        await goBookDetailNav(book_code);
      } else {
        goListNav(shown);
      }
      closeModalCallback();
      setFavoriteModalVisible?.(false);
    } catch (error) {
      log.warn("WordDetailModal", error);
      alert({
        title: translations["Alert.Title.Error"],
        content: translations["Alert.Content.CannotConnectDatabase"],
      });
    }
  };

  return (
    <WordSheet
      isOpen={modalVisible}
      onClose={closeModalCallback}
      name={_filterJpWord(shown.word)}
      closePicture={look.close}
      button={
        shown.book_code
          ? {
              text: translations["Word.BookDetail.StartLearn"],
              color: Colors.themeColor,
              onPress: () => void openBook(),
            }
          : undefined
      }
    >
      <WordBody word={shown} look={look} />
    </WordSheet>
  );
}
