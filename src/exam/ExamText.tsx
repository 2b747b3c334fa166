import type { TextStyle } from "react-native";
import { languageCodes, languageTags } from "@/data/languageCodes";
import { JapaneseText } from "@/widgets/markup/JapaneseText";
import { Text } from "@/widgets/Text";
import { themeConfig } from "./themeConfig";

type Look = {
  fontSize: number;
  lineHeight: number;
  color: string;
  fontWeight?: TextStyle["fontWeight"];
  textAlign?: "center";
};
type Props = {
  text: string;
  languageCode?: number | "";
  look?: Look;
  /**
   * Keeps room for readings: Japanese texts side by side then stand on one line, with or without them.
   */
  hasReadingRoom?: boolean;
};

/** A question or an option. Japanese ones are marked up; in others, the same signs are plain text. */
export function ExamText({
  text,
  languageCode,
  look = themeConfig.questionText,
  hasReadingRoom,
}: Props) {
  if (languageCode === languageCodes.LANGUAGE_CODE_JAPAN) {
    return <JapaneseText text={text} hasReadingRoom={hasReadingRoom} {...look} />;
  }
  return (
    <Text lang={languageTags[languageCode ?? ""]} style={look}>
      {text.replace(blanks, wholeBlank)}
    </Text>
  );
}

const blanks = /-{3,}/g;

/** No line ends within the dashes of a blank: word joiners stand between them. */
const wholeBlank = (blank: string) => blank.split("").join("\u2060");
