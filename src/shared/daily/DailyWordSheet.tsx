import { attempt } from "@/kit/failure";
import { goTo } from "@/kit/navigation";
import { Book } from "@/data/Book";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Text } from "@/widgets/Text";
import { type } from "@/widgets/theme";
import { NormalBlock } from "../word/blocks/NormalBlock";
import { Phonetics } from "../word/blocks/Phonetics";
import { WordHead } from "../word/blocks/WordHead";
import { OtherWordsCard, PhrasesCard, SentencesCard, Voices } from "../word/CommonCards";
import type { WordLook } from "../word/looks";
import { WordSheet } from "../word/popup/WordSheet";
import type { DailyWord } from "./dailyWord";

type Props = {
  word: DailyWord;
  look: WordLook;
  isOpen: boolean;
  onClose: () => void;
};

/** All about the word of the day, and the way to its book. */
export function DailyWordSheet({ word, look, isOpen, onClose }: Props) {
  const { translations } = useTranslate();
  const phrases = word.phrase?.map((phrase) => ({ ...phrase, phrase: phrase.word }));
  const colors = { titleColor: look.titleColor, textColor: look.textColor };

  const openBook = async () => {
    const book = (await Book.getBook(word.book_code))[0];
    onClose();
    if (book) goTo("BookDetail", { data: book });
  };

  return (
    <WordSheet
      isOpen={isOpen}
      onClose={onClose}
      name={word.word}
      closePicture={look.close}
      button={{
        text: translations["Homepage.DailyClass.GoToBook"],
        color: look.textColor,
        onPress: () => attempt(openBook()),
      }}
    >
      <WordHead word={word.word}>
        <Phonetics word={word} />
      </WordHead>
      {word.partOfSpeech.map(({ pos, word: meaning }, index) => (
        <Text key={index} style={type.fs18}>
          {`${pos}. ${meaning}`}
        </Text>
      ))}
      <Voices voices={word.word_url ?? []} look={look} />
      <SentencesCard sentences={word.sentence ?? []} look={look} />
      <PhrasesCard phrases={phrases ?? []} look={look} />
      <OtherWordsCard word={word} look={look} />
      {word.learning_focus && (
        <NormalBlock
          title={translations["Word.WordsDetailScreen.LearningFocus"]}
          content={word.learning_focus}
          {...colors}
        />
      )}
      {word.supplement?.map((supplement, index) => (
        <NormalBlock key={index} {...supplement} {...colors} />
      ))}
    </WordSheet>
  );
}
