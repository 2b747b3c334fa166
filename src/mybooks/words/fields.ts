import { languageNames } from "@/data/languageCodes";
import type { MyWordRow } from "@/data/ownBooks/myWords";
import type { TextKey } from "@/i18n/texts/types";

/** `value` is what a word stores. */
export type WordOption = { id: number; title: string; value: string };

type TextField =
  | "enTitle"
  | "chTitle"
  | "example"
  | "phrase"
  | "synonyms"
  | "antonym"
  | "derivatives"
  | "memo";
type ChoiceField = "type" | "accent";

/** A row of the form. Only those that aren't `enable` can be switched on and off. */
type InputField = { label: string; enable: boolean } & (
  | { type: "select"; valueKey: ChoiceField }
  | {
      type: "string";
      valueKey: TextField;
      /** Written in the language that the book is about. */
      isStudyText?: boolean;
    }
  | { type: "recorderBtn"; valueKey: "voice" }
);

const optionsOf = (texts: readonly string[]): WordOption[] =>
  texts.map((text, id) => ({ id, title: text, value: text }));

const { 6: japanese, 7: korean } = languageNames;

// Stored words have "preg." for "prep.".
const commonTypes = optionsOf(["n.", "v.", "adj.", "adv.", "pron.", "prep."]).map(
  (option) => (option.title === "prep." ? { ...option, value: "preg." } : option),
);

const ownTypes: Record<string, WordOption[]> = {
  [japanese]: optionsOf([
    "名",
    "名(する)",
    "動I 自",
    "動I 它",
    "動II 自",
    "動II 它",
    "動III 自",
    "動III 它",
    "い形",
    "な形",
    "副",
    "代",
    "連",
    "接",
    "感",
  ]),
  [korean]: optionsOf([
    "名",
    "動",
    "形",
    "感嘆",
    "冠形",
    "代名",
    "依附",
    "助",
    "依名",
    "接尾",
  ]),
};

/** The parts of speech, by the language's Chinese name. */
export const allSelectTypeOptions: Record<string, WordOption[]> = Object.fromEntries(
  Object.values(languageNames).map((name) => [name, ownTypes[name] ?? commonTypes]),
);

/** Pitch accents of Japanese words. */
export const accentOptions = optionsOf(["0", "1", "2", "3", "4"]);

const fixed = [
  { type: "string", label: "單字", valueKey: "enTitle", enable: true, isStudyText: true },
  { type: "string", label: "意思", valueKey: "chTitle", enable: true },
  { type: "select", label: "詞性", valueKey: "type", enable: true },
] satisfies InputField[];

const accent: InputField = {
  type: "select",
  label: "表重音",
  valueKey: "accent",
  enable: true,
};

const optionalText = (
  label: string,
  valueKey: TextField,
  isStudyText = true,
): InputField => ({ type: "string", label, valueKey, enable: false, isStudyText });

const optional: InputField[] = [
  optionalText("例句", "example"),
  optionalText("片語", "phrase"),
  optionalText("同義字", "synonyms"),
  optionalText("反義字", "antonym"),
  optionalText("衍伸字", "derivatives"),
  { type: "recorderBtn", label: "錄音", valueKey: "voice", enable: false },
  optionalText("筆記", "memo", false),
];

/** The rows of the form, by the language's Chinese name. */
const allInputFieldData: Record<string, InputField[]> = Object.fromEntries(
  Object.values(languageNames).map((name) => [
    name,
    [...fixed, ...(name === japanese ? [accent] : []), ...optional],
  ]),
);

/** The rows that a word's form shows. */
export const fieldsOf = (language: string, { enableField }: Partial<MyWordRow>) =>
  allInputFieldData[language].filter(
    ({ enable, valueKey }) => enable || enableField?.includes(valueKey),
  );

/** What a new word lacks first. */
export function missingField(language: string, word: Partial<MyWordRow>): TextKey | null {
  if (!word.enTitle) return "MyWord.MyWordsBookWordEditScreen.NoWord";
  if (!word.chTitle) return "MyWord.MyWordsBookWordEditScreen.NoMeaning";
  if (!word.type) return "MyWord.MyWordsBookWordEditScreen.NoType";
  if (language === japanese && !word.accent)
    return "MyWord.MyWordsBookWordEditScreen.NoAccent";
  return null;
}
