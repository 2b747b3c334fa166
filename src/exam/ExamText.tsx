import { languageCodes, languageTags } from "@/data/languageCodes";
import { JapaneseText } from "@/widgets/markup/JapaneseText";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";

type Props = { text: string; languageCode?: number; fontSize: number; color?: string };

/** A question or an option. Japanese ones are marked up; in all others marks are plain letters. */
export function ExamText({
  text,
  languageCode,
  fontSize,
  color = Colors.darkText,
}: Props) {
  if (languageCode === languageCodes.LANGUAGE_CODE_JAPAN) {
    return <JapaneseText text={text} fontSize={fontSize} color={color} />;
  }
  return (
    <Text
      lang={languageTags[languageCode ?? ""]}
      style={{ fontSize, lineHeight: Math.round(fontSize * 1.35), color }}
    >
      {text}
    </Text>
  );
}
