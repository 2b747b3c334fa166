import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { parseRNTextColor } from "@/widgets/markup/parseRNTextColor";
import { Text } from "@/widgets/Text";
import { Colors, constant, type } from "@/widgets/theme";
import { Phonetics } from "../word/blocks/Phonetics";
import { wordLooks } from "../word/looks";
import type { WordLook } from "../word/looks";
import { DailyCard, DailyLine, dailyTexts } from "./DailyCard";
import type { DailyCardPlace } from "./DailyCard";
import type { DailyWord } from "./dailyWord";
import { DailyWordSheet } from "./DailyWordSheet";

type Props = DailyCardPlace & {
  wordData: DailyWord;
  /** The word area's theme colour gives its look; any other gives that of the home page. */
  colorStyle: string;
};

const wordLook: WordLook = {
  ...wordLooks.word,
  titleColor: constant.THEME_COLOR,
  textColor: constant.THEME_COLOR,
};

/** The word of the day as a card; a press shows all about it. */
export default function DailyClass({ wordData, colorStyle, ...place }: Props) {
  const { translations } = useTranslate();
  const [isVisible, setIsVisible] = useState(false);
  const look = colorStyle === Colors.wordTheme ? wordLook : wordLooks.home;
  const { word, partOfSpeech, word_url, sentence } = wordData;

  return (
    <>
      <DailyCard {...place} name={word} onPress={() => setIsVisible(true)}>
        <DailyLine sound={word_url?.[0].url} name={word} speaker={look.speaker}>
          <View style={styles.word}>
            <Text style={type.fs14}>{word}</Text>
            <Phonetics word={wordData} isSmall />
          </View>
          {partOfSpeech.length > 0 && (
            <Text numberOfLines={1} style={dailyTexts.note}>
              {`${partOfSpeech[0].pos}. ${partOfSpeech[0].word}`}
            </Text>
          )}
        </DailyLine>
        {sentence && (
          <DailyLine
            sound={sentence[0].sentence_url}
            name={translations["Word.WordsDetailScreen.Sentence"]}
            speaker={look.speaker}
          >
            <Text style={dailyTexts.sentence}>
              {parseRNTextColor(sentence[0].e_sentence, look.textColor, "{", "}")}
            </Text>
            <Text style={dailyTexts.note}>{sentence[0].c_sentence}</Text>
          </DailyLine>
        )}
      </DailyCard>
      <DailyWordSheet
        word={wordData}
        look={look}
        isOpen={isVisible}
        onClose={() => setIsVisible(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  word: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 8 },
});
