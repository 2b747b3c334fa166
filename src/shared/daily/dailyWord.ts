import type { DailyWordRow } from "@/data/Homepage";

export type DailySentence = {
  e_sentence: string;
  c_sentence: string;
  sentence_url: string | null;
};

export type DailyPhrase = {
  word: string;
  e_sentence: string | null;
  c_sentence?: string | null;
  sentence_url: string | null;
};

export type DailyWord = {
  book_code: string;
  slogan: string;
  word: string;
  phonetic_kk: string | null;
  phonetic_uk: string | null;
  test_rate: string | null;
  applicable_level: string | null;
  tear_down: string | null;
  synonyms: string | null;
  antonyms: string | null;
  derivatives: string | null;
  learning_focus: string | null;
  memory_method: string | null;
  partOfSpeech: { pos: string; word: string }[];
  word_url: { title: "US" | "UK"; url: string }[] | null;
  sentence: DailySentence[] | null;
  phrase: DailyPhrase[] | null;
  supplement: { title: string; content: string }[] | null;
};

/** The columns with the word's meanings, and the sign of each part of speech. */
const partsOfSpeech = {
  noun: "n",
  pronoun: "pron",
  verb: "v",
  adverb: "adv",
  adj: "adj",
  perp: "prep",
  conj: "conj",
  interjection: "int",
  c_ph: "ph",
  aux: "aux",
  article: "art",
};

const supplementTitles = ["補充一", "補充二", "補充三"];

export function dailyWordOf(row: DailyWordRow): DailyWord {
  const text = (column: string) => row[column] || null;
  /** One entry for each of the three numbered columns that holds something. */
  const each = <Entry>(column: string, entry: (text: string, number: number) => Entry) =>
    orNull(
      [1, 2, 3].flatMap((number) => {
        const found = text(`${column}_${number}`);
        return found ? [entry(found, number)] : [];
      }),
    );

  return {
    book_code: text("book_code") ?? "",
    slogan: text("slogan") ?? "",
    word: text("word") ?? "",
    phonetic_kk: text("phonetic_kk"),
    phonetic_uk: text("phonetic_uk"),
    test_rate: text("test_rate"),
    applicable_level: text("applicable_level"),
    tear_down: text("tear_down"),
    synonyms: text("synonyms"),
    antonyms: text("antonyms"),
    derivatives: text("derivatives"),
    learning_focus: text("learning_focus"),
    memory_method: text("memory_method"),
    partOfSpeech: Object.entries(partsOfSpeech).flatMap(([column, pos]) => {
      const word = text(column);
      return word ? [{ pos, word }] : [];
    }),
    word_url: each("word_url", (url, number) => ({
      title: number === 1 ? ("US" as const) : ("UK" as const),
      url,
    })),
    sentence: each("e_sentence", (e_sentence, number) => ({
      e_sentence,
      c_sentence: text(`c_sentence_${number}`) ?? "",
      sentence_url: text(`e_sentence_url_${number}`),
    })),
    phrase: each("phrase", (word, number) => {
      const [e_sentence = null, c_sentence] =
        text(`phrase_e_sentence_${number}`)?.split("|") ?? [];
      return {
        word,
        e_sentence,
        c_sentence,
        sentence_url: text(`phrase_e_sentence_url_${number}`),
      };
    }),
    supplement: each("supplement", (content, number) => ({
      title: supplementTitles[number - 1],
      content,
    })),
  };
}

const orNull = <Entry>(entries: Entry[]) => (entries.length > 0 ? entries : null);
