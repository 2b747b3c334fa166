/*
 * Lays out one word from top to bottom: head, meanings, speakers, ratings, sentences, phrases,
 * related words and a run of text blocks. `commonDetails` supplies the sentences and phrases; the
 * rest is read from `word` directly. `Voices` and the cards from `CommonCards` leave themselves
 * out when empty, so only the plain text blocks are checked here.
 */
import { StyleSheet, View } from "react-native";
import { languageCodes } from "@/data/languageCodes";
import type { CommonWord } from "@/data/words/DecoratedWord";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Text } from "@/widgets/Text";
import { type } from "@/widgets/theme";
import { NormalBlock } from "./blocks/NormalBlock";
import { Phonetics } from "./blocks/Phonetics";
import { WordHead } from "./blocks/WordHead";
import { OtherWordsCard, PhrasesCard, SentencesCard, Voices } from "./CommonCards";
import { commonDetails } from "./commonDetails";
import type { WordLook } from "./looks";
import { RatingCards } from "./RatingCards";

type Props = { word: CommonWord; look: WordLook };

/** English, and the seven languages whose books are built like the English ones. */
export function CommonBody({ word, look }: Props) {
  const { translations } = useTranslate();
  const { sentences, phrases } = commonDetails(word);

  // Either address may be missing. With only `word_url_2` there is one speaker, and "UK" isn't
  // shown.
  const voices = [
    { title: "US", url: word.word_url_1 },
    { title: "UK", url: word.word_url_2 },
  ];
  // The order here is the order on the screen. Blocks without content keep their slot, so the
  // index is a steady key: `use_point` has 4 whether or not those before it are filled. `as const`
  // keeps title and content apart as a typed pair.
  const texts = [
    [translations["Word.WordsDetailScreen.LearningFocus"], word.learning_focus],
    [translations["Word.WordsDetailScreen.MemoryMethod"], word.memory_method],
    [translations["Word.WordsDetailScreen.SentencePhrase"], word.sentence_phrase],
    [translations["Word.WordsDetailScreen.EnglishExplanation"], word.english_explanation],
    [translations["Word.WordsDetailScreen.UsePoint"], word.use_point],
    [translations["Word.WordsDetailScreen.Supplement1"], word.supplement_1],
    [translations["Word.WordsDetailScreen.Supplement2"], word.supplement_2],
    [translations["Word.WordsDetailScreen.Supplement3"], word.supplement_3],
  ] as const;

  // `tear_down` isn't among `texts` because it stands between sentences and phrases. The checks
  // end in `: null` instead of using `&&`, so that an empty string isn't passed on as a child
  // outside a `Text`.
  return (
    <>
      {word.languageCode === languageCodes.LANGUAGE_CODE_ENGLISH ? (
        <WordHead word={word.word}>
          <Phonetics word={word} isAllDrawn={look.drawsAllPhonetics} />
        </WordHead>
      ) : (
        <WordHead word={word.word} phonetic={word.phonetic} />
      )}
      <View style={styles.meanings}>
        {Object.entries(word.partOfSpeech).map(([label, meaning]) => (
          <View key={label} style={styles.meaning}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.text}>{meaning}</Text>
          </View>
        ))}
      </View>
      <Voices voices={voices} look={look} />
      <RatingCards word={word} look={look} />
      <SentencesCard sentences={sentences} look={look} />
      {word.tear_down ? (
        <NormalBlock
          title={translations["Word.WordsDetailScreen.TearDown"]}
          titleColor={look.titleColor}
          content={word.tear_down}
        />
      ) : null}
      <PhrasesCard phrases={phrases} look={look} />
      <OtherWordsCard word={word} look={look} />
      {texts.map(([title, content], index) =>
        content ? (
          <NormalBlock
            key={index}
            title={title}
            titleColor={look.titleColor}
            content={content}
          />
        ) : null,
      )}
    </>
  );
}

/**
 * The minimum width lets meanings behind short labels start at the same place. `flexShrink` makes
 * a long meaning wrap within its row instead of running out of it.
 */
const styles = StyleSheet.create({
  meanings: { marginTop: 8 },
  label: { ...type.fs18, minWidth: 32 },
  text: { ...type.fs18, flexShrink: 1 },
  meaning: { flexDirection: "row", columnGap: 8, alignItems: "baseline" },
});
