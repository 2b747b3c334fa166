import homeClose from "@/assets/screen/Homepage/all_icon_cancel.png";
import homeSpeaker from "@/assets/screen/Homepage/home_icon_speaker.png";
import wordClose from "@/assets/screen/Word/all_icon_cancel.png";
import wordSpeaker from "@/assets/screen/Word/word_icon_speaker.png";
import blueStar from "@/assets/screen/Word/word_icon_star.png";
import redStar from "@/assets/screen/Word/word_icon_star_red.png";
import { Colors, constant } from "@/widgets/theme";

/** The colours and pictures of all that is told of a word. */
export type WordLook = {
  titleColor: string;
  /** Of highlighted and of boxed words. */
  textColor: string;
  star: number;
  speaker: number;
  close: number;
  /** British transcriptions are drawn like American ones; otherwise they are text. */
  drawsAllPhonetics?: boolean;
};

const blue = { star: blueStar, speaker: wordSpeaker, close: wordClose };

export const wordLooks = {
  page: {
    drawsAllPhonetics: true,
    ...blue,
    titleColor: constant.WORD_TITLE_TEXT_COLOR,
    textColor: constant.LAYER_TWO_BLUE,
  },
  word: { ...blue, titleColor: Colors.wordTheme, textColor: Colors.wordTheme },
  home: {
    star: redStar,
    speaker: homeSpeaker,
    close: homeClose,
    titleColor: Colors.themeColor,
    textColor: Colors.themeColor,
  },
} satisfies Record<string, WordLook>;

/**
 * The look of a pop-up, by the colour that its screen passes: the word area's theme colour, or any
 * other for the look of the home page.
 */
export const lookOf = (colorStyle?: string): WordLook =>
  wordLooks[colorStyle === Colors.wordTheme ? "word" : "home"];
