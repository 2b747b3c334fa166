import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import type { ImageStyle, StyleProp, ViewStyle } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import DeviceDimesions from "@/widgets/DeviceDimesions";
import { parseRNTextColor } from "@/widgets/markup/parseRNTextColor";
import { Press, pressedLook } from "@/widgets/Press";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { Colors, constant, type } from "@/widgets/theme";
import { Phonetics } from "../word/blocks/Phonetics";
import { Speaker } from "../word/blocks/VoiceAudio";
import { wordLooks } from "../word/looks";
import type { WordLook } from "../word/looks";
import type { DailyWord } from "./dailyWord";
import { DailyWordSheet } from "./DailyWordSheet";

type Props = {
  wordData: DailyWord;
  /** The word area's theme colour gives its look; any other gives that of the home page. */
  colorStyle: string;
  /** Stands beside the card. */
  figure: number;
  mainContainerStyle?: StyleProp<ViewStyle>;
  floatImageStyle?: StyleProp<ImageStyle>;
};

const wordLook: WordLook = {
  ...wordLooks.word,
  titleColor: constant.THEME_COLOR,
  textColor: constant.THEME_COLOR,
};

/** The word of the day as a card; a press shows all about it. */
export default function DailyClass({
  wordData,
  colorStyle,
  figure,
  mainContainerStyle,
  floatImageStyle,
}: Props) {
  const { translations } = useTranslate();
  const [isVisible, setIsVisible] = useState(false);
  const [isPressed, setIsPressed] = useState(false);
  const look = colorStyle === Colors.wordTheme ? wordLook : wordLooks.home;
  const { word, partOfSpeech, word_url, sentence } = wordData;
  const title = translations["Homepage.DailyClass.DailyClassTitle"];

  return (
    <View style={mainContainerStyle}>
      <Surface style={[styles.card, isPressed && pressedLook]}>
        <Press
          accessibilityLabel={`${title} ${word}`}
          style={StyleSheet.absoluteFill}
          onPressIn={() => setIsPressed(true)}
          onPressOut={() => setIsPressed(false)}
          onPress={() => setIsVisible(true)}
        />
        <Text style={[styles.title, styles.untouched]}>{title}</Text>
        <View style={styles.row}>
          {word_url && (
            <Speaker address={word_url[0].url} name={word} picture={look.speaker} />
          )}
          <View style={[styles.texts, styles.untouched]}>
            <View style={styles.word}>
              <Text style={type.fs14}>{word}</Text>
              <Phonetics word={wordData} isSmall />
            </View>
            {partOfSpeech.length > 0 && (
              <Text numberOfLines={1} style={styles.note}>
                {`${partOfSpeech[0].pos}. ${partOfSpeech[0].word}`}
              </Text>
            )}
          </View>
        </View>
        {sentence && (
          <View style={styles.row}>
            {sentence[0].sentence_url && (
              <Speaker
                address={sentence[0].sentence_url}
                name={translations["Word.WordsDetailScreen.Sentence"]}
                picture={look.speaker}
              />
            )}
            <View style={[styles.texts, styles.untouched]}>
              <Text style={styles.sentence}>
                {parseRNTextColor(sentence[0].e_sentence, look.textColor, "{", "}")}
              </Text>
              <Text style={styles.note}>{sentence[0].c_sentence}</Text>
            </View>
          </View>
        )}
      </Surface>
      <Image source={figure} style={[styles.figure, floatImageStyle]} />
      <DailyWordSheet
        word={wordData}
        look={look}
        isOpen={isVisible}
        onClose={() => setIsVisible(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: "center",
    width: DeviceDimesions.ScreenWidth * 0.9,
    padding: 12,
    gap: 8,
    borderRadius: 8,
    pointerEvents: "box-none",
  },
  untouched: { pointerEvents: "none" },
  title: { ...type.fs16B, color: Colors.darkText },
  row: { flexDirection: "row", alignItems: "center", gap: 10, pointerEvents: "box-none" },
  texts: { flex: 1, gap: 3 },
  word: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 8 },
  sentence: { fontSize: 14, lineHeight: 20, color: Colors.darkText },
  note: { fontSize: 13, lineHeight: 18, color: "#7E7E7E" },
  figure: { position: "absolute", pointerEvents: "none" },
});
