import { Image, StyleSheet, View } from "react-native";
import { Press } from "@/widgets/Press";
import { ScrollView } from "@/widgets/scrolling";
import { goTo } from "@/kit/navigation";
import { Book } from "@/data/Book";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import DeviceDimesions from "@/widgets/DeviceDimesions";
import { Sheet } from "@/widgets/modals/Sheet";
import { Text } from "@/widgets/Text";
import { type } from "@/widgets/theme";
import { blockStyles } from "../word/blockStyles";
import { NormalBlock, OtherWords } from "../word/NormalBlock";
import { ShowPhrases, ShowSentence } from "../word/ShowSentence";
import { VoiceAudio } from "../word/VoiceAudio";
import type { DailyPalette } from "./DailyClass";
import type { DailyWord } from "./dailyWord";
import { Phonetics } from "./Phonetics";

type Props = {
  word: DailyWord;
  palette: DailyPalette;
  isOpen: boolean;
  onClose: () => void;
};

/** All about the word of the day, and the way to its book. */
export function DailyWordSheet({ word, palette, isOpen, onClose }: Props) {
  const { translations } = useTranslate();
  const { textColor, speaker, close } = palette;

  const openBook = async () => {
    const book = (await Book.getBook(word.book_code))?.[0];
    onClose();
    if (book) goTo("BookDetail", { data: book });
  };

  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      accessibilityLabel={word.word}
      style={styles.sheet}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <View style={styles.head}>
          <Text accessibilityRole="header" style={styles.word}>
            {word.word}
          </Text>
          <Phonetics word={word} />
        </View>
        {word.partOfSpeech.map(({ pos, word: meaning }) => (
          <Text key={pos} style={type.fs18}>
            {`${pos}. ${meaning}`}
          </Text>
        ))}
        {word.word_url && (
          <View style={styles.voices}>
            {word.word_url.map(({ title, url }, _index, { length }) => (
              <VoiceAudio
                key={title}
                sign={length > 1 ? title : null}
                mp3Url={url}
                speakerImageLarge={speaker}
              />
            ))}
          </View>
        )}
        <Details word={word} textColor={textColor} speaker={speaker} />
        <View style={styles.button}>
          <NeumorphismButton
            text={translations["Homepage.DailyClass.GoToBook"]}
            borderRadius={50}
            fontSize={16}
            textStyle={{ fontWeight: "bold", color: "white" }}
            pressInShadowOpacity={0.65}
            pressOutShadowOpacity={0.65}
            neomorphStyle={[styles.toBook, { backgroundColor: textColor }]}
            onPress={() => void openBook()}
          />
        </View>
      </ScrollView>
      <Press
        accessibilityLabel={translations["Alert.Title.Close"]}
        hitSlop={10}
        style={styles.close}
        onPress={onClose}
      >
        <Image source={close} />
      </Press>
    </Sheet>
  );
}

type DetailsProps = { word: DailyWord; textColor: string; speaker: number };

function Details({ word, textColor, speaker }: DetailsProps) {
  const { translations } = useTranslate();
  const title = [blockStyles.title, { color: textColor }];
  const others = [
    { sign: translations["Word.WordsDetailScreen.Synonyms"], content: word.synonyms },
    { sign: translations["Word.WordsDetailScreen.Antonyms"], content: word.antonyms },
    {
      sign: translations["Word.WordsDetailScreen.Derivatives"],
      content: word.derivatives,
    },
  ].filter((line): line is { sign: string; content: string } => line.content !== null);

  return (
    <>
      {word.sentence && (
        <View style={blockStyles.card}>
          <Text style={title}>{translations["Word.WordsDetailScreen.Sentence"]}</Text>
          {word.sentence.map((sentence, index) => (
            <ShowSentence
              key={index}
              intiSentence={sentence.e_sentence}
              rendition={sentence.c_sentence}
              mp3Url={sentence.sentence_url}
              speakerImageLarge={speaker}
              textColor={textColor}
            />
          ))}
        </View>
      )}
      {word.phrase && (
        <View style={blockStyles.card}>
          <Text style={title}>{translations["Word.WordsDetailScreen.Phrase"]}</Text>
          {word.phrase.map((phrase, index) => (
            <ShowPhrases
              key={index}
              phrase={phrase.word}
              intiSentence={phrase.e_sentence}
              rendition={phrase.c_sentence}
              audioUrl={phrase.sentence_url}
              speakerImageLarge={speaker}
              phraseColor={textColor}
            />
          ))}
        </View>
      )}
      {others.length > 0 && (
        <View style={blockStyles.card}>
          <Text style={title}>
            {translations["Word.WordsDetailScreen.SynonymsBlock"]}
          </Text>
          {others.map((line) => (
            <OtherWords key={line.sign} {...line} color={textColor} />
          ))}
        </View>
      )}
      {word.learning_focus && (
        <NormalBlock
          title={translations["Word.WordsDetailScreen.LearningFocus"]}
          content={word.learning_focus}
          titleColor={textColor}
          textColor={textColor}
        />
      )}
      {word.supplement?.map((supplement) => (
        <NormalBlock
          key={supplement.title}
          {...supplement}
          titleColor={textColor}
          textColor={textColor}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  sheet: {
    height: DeviceDimesions.ScreenHeight * 0.8,
    borderRadius: 8,
    backgroundColor: "#F5F6F6",
  },
  page: { padding: 16, gap: 4 },
  head: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: 12,
    paddingRight: 32,
  },
  word: { fontSize: 32 },
  voices: { flexDirection: "row", flexWrap: "wrap", marginVertical: 8 },
  button: { alignItems: "center", marginVertical: 26 },
  toBook: { minWidth: 96, minHeight: 36, paddingHorizontal: 18 },
  close: {
    position: "absolute",
    top: 10,
    right: 10,
    borderRadius: 14,
    backgroundColor: "#F5F6F6",
  },
});
