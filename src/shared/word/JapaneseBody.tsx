import { StyleSheet, View } from "react-native";
import type { JapaneseWord } from "@/data/words/DecoratedWord";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { JapaneseText } from "@/widgets/markup/JapaneseText";
import { constant } from "@/widgets/theme";
import { BoxedMeaning } from "./blocks/BoxedMeaning";
import { Card } from "./blocks/Card";
import {
  FocusBlockJP,
  NormalBlockJP,
  OtherJPWords,
  ShowJPSentence,
  VerbConjBlockJP,
} from "./blocks/JapaneseBlocks";
import { Voices } from "./CommonCards";
import type { WordLook } from "./looks";
import { RatingCards } from "./RatingCards";

type Props = { word: JapaneseWord; look: WordLook };

export function JapaneseBody({ word, look }: Props) {
  const { translations } = useTranslate();
  const { titleColor, textColor, speaker } = look;
  const colors = { titleColor, textColor };

  const relations = [
    [translations["Word.WordsDetailScreen.Synonyms"], word.synonyms],
    [translations["Word.WordsDetailScreen.Antonyms"], word.antonyms],
    [translations["Word.WordsDetailScreen.Derivatives"], word.derivative],
    [translations["Word.WordsDetailScreen.NearSynonyms"], word.near_synonyms],
  ] as const;
  const texts = [
    [translations["Word.WordsDetailScreen.LearningFocus"], word.learning_focus],
    [translations["Word.WordsDetailScreen.MemoryMethod"], word.memory_method],
    ...word.supplements.map(({ title, supplement }) => [title, supplement] as const),
  ] as const;

  return (
    <>
      <View style={styles.head}>
        <View accessibilityRole="header">
          <JapaneseText text={word.word} fontSize={32} />
        </View>
        <JapaneseText
          text={word.phonetic ?? ""}
          fontSize={18}
          color={constant.LAYER_ONE_GRAY}
          style={styles.phonetic}
        />
      </View>
      <View style={styles.meanings}>
        <BoxedMeaning
          labels={word.pos_1}
          meaning={word.word_mean_1 ?? ""}
          color={titleColor}
        />
        {word.pos_2.length > 0 && (
          <BoxedMeaning
            labels={word.pos_2}
            meaning={word.word_mean_2 ?? ""}
            color={titleColor}
          />
        )}
      </View>
      <Voices voices={[{ url: word.word_url_1 }]} look={look} />
      <RatingCards word={word} look={look} />
      {word.sentences.length > 0 && (
        <Card
          title={translations["Word.WordsDetailScreen.Sentence"]}
          titleColor={titleColor}
        >
          {word.sentences.map(({ j_sentence, c_sentence, j_sentence_url }, index) => (
            <ShowJPSentence
              key={index}
              originalSentence={j_sentence ?? ""}
              translateSentence={c_sentence}
              audioUrl={j_sentence_url}
              hideAudioButton={!j_sentence_url}
              speakerImageLarge={speaker}
              textColor={textColor}
            />
          ))}
        </Card>
      )}
      <VerbConjBlockJP word={word} {...colors} />
      {word.learning_focuses.length > 0 && (
        <Card
          title={translations["Word.WordsDetailScreen.MajorFocus"]}
          titleColor={titleColor}
        >
          {word.learning_focuses.map((focus, index) => (
            <FocusBlockJP
              key={index}
              japanese={focus.j_learning_focus}
              chinese1={focus.c_learning_focus_1}
              pos1={focus.learning_focus_1_pos}
              chinese2={focus.c_learning_focus_2}
              pos2={focus.learning_focus_2_pos}
              color={textColor}
            />
          ))}
        </Card>
      )}
      {relations.some(([, words]) => words.length > 0) && (
        <Card
          title={translations["Word.WordsDetailScreen.SynonymsBlock"]}
          titleColor={titleColor}
        >
          {relations.map(
            ([sign, words], index) =>
              words.length > 0 && (
                <OtherJPWords key={index} sign={sign} content={words} color={textColor} />
              ),
          )}
        </Card>
      )}
      {word.confusings.length > 0 && (
        <Card
          title={translations["Word.WordsDetailScreen.ConfusingBlock"]}
          titleColor={titleColor}
        >
          <OtherJPWords content={word.confusings} color={textColor} />
        </Card>
      )}
      {texts.map(([title, content], index) =>
        content ? (
          <NormalBlockJP key={index} title={title} content={content} {...colors} />
        ) : null,
      )}
    </>
  );
}

const styles = StyleSheet.create({
  /**
   * The two texts stand on the same lower edge. Aligned by baselines, the readings above
   * the words would count.
   */
  head: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "flex-end",
    columnGap: 12,
  },
  phonetic: { marginBottom: 3 },
  meanings: {
    flexDirection: "row",
    flexWrap: "wrap",
    columnGap: 37,
    rowGap: 8,
    marginTop: 8,
  },
});
