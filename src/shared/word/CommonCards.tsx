/*
 * Turns a word's lists and texts into a row of speakers and titled cards. Each component gets its
 * data and a `look`, which supplies colours or the speaker picture, checks whether there is
 * something to show, and leaves the drawing of entries to the blocks. They keep no state and don't
 * depend on one another, so a screen can place them singly and in any order.
 */
import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Card } from "./blocks/Card";
import { OtherWords } from "./blocks/NormalBlock";
import { ShowPhrases, ShowSentence } from "./blocks/ShowSentence";
import { VoiceAudio } from "./blocks/VoiceAudio";
import type { Phrase, Sentence } from "./commonDetails";
import type { WordLook } from "./looks";

/*
 * Cards that words of several languages, and the word of the day, have in common. Each one is left
 * out when it would be empty.
 */

type VoicesProps = {
  voices: readonly { title?: string; url: string | null }[];
  look: WordLook;
};

/** The speakers of a word. A single one needs no name. */
export function Voices({ voices, look }: VoicesProps) {
  // Null and empty addresses go before the count, so two voices of which one has no address count
  // as a single one.
  const audible = voices.filter(({ url }) => url);
  if (audible.length === 0) return null;

  // No `url` is null after the filter; the fallback to an empty string only satisfies the type.
  return (
    <View style={styles.voices}>
      {audible.map(({ title, url }, index) => (
        <VoiceAudio
          key={index}
          sign={audible.length > 1 ? title : null}
          mp3Url={url ?? ""}
          speakerImageLarge={look.speaker}
        />
      ))}
    </View>
  );
}

type SentencesProps = { sentences: readonly Sentence[]; look: WordLook };

export function SentencesCard({ sentences, look }: SentencesProps) {
  // The hook stands before the early return because React needs the same hooks in each render,
  // also when an empty list is filled later.
  const { translations } = useTranslate();
  if (sentences.length === 0) return null;
  // Where one has a speaker, the others leave room for it.
  const isSilent = !sentences.some((sentence) => sentence.sentence_url);

  // `isSilent` holds for the whole card: one address among three sentences makes it false for all
  // three, and only when none has one is it true.
  return (
    <Card
      title={translations["Word.WordsDetailScreen.Sentence"]}
      titleColor={look.titleColor}
    >
      {sentences.map(({ e_sentence, c_sentence, sentence_url }, index) => (
        <ShowSentence
          key={index}
          intiSentence={e_sentence}
          rendition={c_sentence}
          mp3Url={sentence_url}
          speakerImageLarge={look.speaker}
          textColor={look.textColor}
          hideAudioButton={isSilent}
        />
      ))}
    </Card>
  );
}

type PhrasesProps = { phrases: readonly Phrase[]; look: WordLook };

export function PhrasesCard({ phrases, look }: PhrasesProps) {
  const { translations } = useTranslate();
  if (phrases.length === 0) return null;

  // Each phrase passes on just its own address; there is no flag for the whole card as with the
  // sentences.
  return (
    <Card
      title={translations["Word.WordsDetailScreen.Phrase"]}
      titleColor={look.titleColor}
    >
      {phrases.map(({ phrase, e_sentence, c_sentence, sentence_url }, index) => (
        <ShowPhrases
          key={index}
          phrase={phrase}
          intiSentence={e_sentence}
          rendition={c_sentence}
          audioUrl={sentence_url}
          speakerImageLarge={look.speaker}
          phraseColor={look.textColor}
        />
      ))}
    </Card>
  );
}

/**
 * Names only the fields that the card reads, so any word type that has them fits. `approximate`
 * may be absent altogether.
 */
type Relations = {
  synonyms: string | null;
  antonyms: string | null;
  derivatives: string | null;
  /** Near-synonyms: only Korean words tell them apart. */
  approximate?: string | null;
};

type OtherWordsProps = { word: Relations; look: WordLook };

export function OtherWordsCard({ word, look }: OtherWordsProps) {
  const { translations } = useTranslate();
  const lines = [
    [translations["Word.WordsDetailScreen.Synonyms"], word.synonyms],
    [translations["Word.WordsDetailScreen.Antonyms"], word.antonyms],
    [translations["Word.WordsDetailScreen.Derivatives"], word.derivatives],
    [translations["Word.WordsDetailScreen.NearSynonyms"], word.approximate],
  ] as const;
  // One filled line is enough for the card. With antonyms alone it holds that single line; null,
  // undefined and empty texts are skipped below.
  if (!lines.some(([, content]) => content)) return null;

  return (
    <Card
      title={translations["Word.WordsDetailScreen.SynonymsBlock"]}
      titleColor={look.titleColor}
    >
      {lines.map(([sign, content], index) =>
        content ? (
          <OtherWords key={index} sign={sign} content={content} color={look.textColor} />
        ) : null,
      )}
    </Card>
  );
}

/**
 * Speakers that don't fit beside each other move to a further row.
 */
const styles = StyleSheet.create({
  voices: { flexDirection: "row", flexWrap: "wrap", marginVertical: 8 },
});
