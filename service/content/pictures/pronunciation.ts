/*
 * Builds the covers of the three guides and one video poster when the module loads.
 */
import { tones } from "./books";
import { drawing, figure, ground, writing, type Size, type Tone } from "./drawing";

const small: Size = { width: 460, height: 216 };
/**
 * The letters are centred on 230, half the width of `small`.
 */
const language = (tone: Tone, letters: string) =>
  drawing(
    small,
    ground(small, tone),
    writing(230, 136, [letters], { size: 88, weight: 900, align: "middle" }),
  );

/**
 * The poster's key has to equal what `filmName` gives for the sheet, here english-1; its two
 * figures lie evenly about the middle, 480.
 */
const still: Size = { width: 960, height: 540 };

/** Of the pronunciation guides, and the posters of their videos. */
export const pronunciationPictures: { [name: string]: string } = {
  "pronunciation/english": language(tones.blue, "ABC"),
  "pronunciation/japanese": language(tones.rose, "あいう"),
  "pronunciation/korean": language(tones.teal, "가나다"),
  "pronunciation/english-1": drawing(
    still,
    ground(still, tones.blue),
    figure("ewe", 130, 60, 220),
    figure("ship", 610, 60, 220),
    writing(480, 412, ["sheep 還是 ship？"], { size: 64, weight: 900, align: "middle" }),
    writing(480, 476, ["三組容易混淆的母音"], { size: 36, weight: 500, align: "middle" }),
  ),
};
