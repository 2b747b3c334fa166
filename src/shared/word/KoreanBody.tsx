import { StyleSheet, View } from "react-native";
import type { KoreanWord } from "@/data/words/DecoratedWord";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Text } from "@/widgets/Text";
import { type } from "@/widgets/theme";
import { BoxedMeaning } from "./blocks/BoxedMeaning";
import { Card } from "./blocks/Card";
import { NormalBlockKR, RelatedWordKR, ShowKRSentence } from "./blocks/KoreanBlocks";
import { NormalBlock } from "./blocks/NormalBlock";
import { WordHead } from "./blocks/WordHead";
import { OtherWordsCard, Voices } from "./CommonCards";
import type { WordLook } from "./looks";
import { RatingCards } from "./RatingCards";

type Props = { word: KoreanWord; look: WordLook };

export function KoreanBody({ word, look }: Props) {
  const { translations } = useTranslate();
  const { titleColor, textColor, speaker } = look;

  const etymologies = [
    [translations["Word.WordsDetailScreen.BaseOnChineseWord"], word.chinese_etymology],
    [translations["Word.WordsDetailScreen.BaseOnLoanWord"], word.loanword_etymology],
  ] as const;

  return (
    <>
      <WordHead word={word.word} phonetic={word.phonetic} />
      <View style={styles.meanings}>
        {Object.entries(word.partOfSpeech).map(([label, meaning]) => (
          <BoxedMeaning
            key={label}
            labels={[label]}
            meaning={meaning}
            color={titleColor}
          />
        ))}
      </View>
      <Voices voices={[{ url: word.word_url }]} look={look} />
      <RatingCards word={word} look={look} />
      {word.sentences.length > 0 && (
        <Card
          title={translations["Word.WordsDetailScreen.Sentence"]}
          titleColor={titleColor}
        >
          {word.sentences.map((sentence, index) => (
            <ShowKRSentence
              key={index}
              intiSentence={sentence.k_sentence ?? ""}
              intiSpelling={sentence.k_sentence_spelling}
              rendition={sentence.c_sentence}
              mp3Url={sentence.k_sentence_url}
              hideAudioButton={!sentence.k_sentence_url}
              speakerImageLarge={speaker}
              textColor={textColor}
            />
          ))}
        </Card>
      )}
      {etymologies.map(([title, content], index) =>
        content ? (
          <Card key={index} title={title} titleColor={titleColor} isLine>
            <Text style={styles.etymology}>{content}</Text>
          </Card>
        ) : null,
      )}
      {word.other_expression ? (
        <Card
          title={translations["Word.WordsDetailScreen.CommonSentence"]}
          titleColor={titleColor}
        >
          <NormalBlockKR otherExpression={word.other_expression} />
        </Card>
      ) : null}
      {word.related_word ? (
        <Card
          title={translations["Word.WordsDetailScreen.RelatedWord"]}
          titleColor={titleColor}
        >
          <RelatedWordKR
            content={[word.related_word, word.related_phonetic].filter(Boolean).join(" ")}
            pos={word.related_pos}
            mean={word.related_mean}
            audioUrl={word.related_audio}
            color={textColor}
            speakerImageLarge={speaker}
          />
        </Card>
      ) : null}
      <OtherWordsCard word={word} look={look} />
      {word.learning_focus ? (
        <NormalBlock
          title={translations["Word.WordsDetailScreen.LearningFocus"]}
          titleColor={titleColor}
          textColor={textColor}
          content={word.learning_focus}
        />
      ) : null}
      {word.memory_method ? (
        <NormalBlock
          title={translations["Word.WordsDetailScreen.MemoryMethod"]}
          titleColor={titleColor}
          content={word.memory_method}
        />
      ) : null}
      {word.supplements.map(({ title, supplement }, index) => (
        <NormalBlock
          key={index}
          title={title}
          titleColor={titleColor}
          content={supplement}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  meanings: { gap: 8, marginTop: 8 },
  etymology: { ...type.fs16, lineHeight: 24, flexShrink: 1 },
});
