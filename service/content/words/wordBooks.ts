import { chinese } from "./chinese";
import { english } from "./english";
import { englishOffice } from "./englishOffice";
import { englishTravel } from "./englishTravel";
import { french } from "./french";
import { german } from "./german";
import { japanese } from "./japanese";
import { japaneseFood } from "./japaneseFood";
import { korean } from "./korean";
import { koreanTravel } from "./koreanTravel";
import { languages, type Language, type Word } from "./languages";
import { russian } from "./russian";
import { spanish } from "./spanish";
import { thai } from "./thai";
import { vietnamese } from "./vietnamese";

export type WordBook = {
  source: { code: string; levels: { name: string; words: Word[] }[] };
  language: Language;
};

export const wordBooks: WordBook[] = [
  { source: english, language: languages.english },
  { source: englishTravel, language: languages.english },
  { source: englishOffice, language: languages.english },
  { source: japanese, language: languages.japanese },
  { source: japaneseFood, language: languages.japanese },
  { source: korean, language: languages.korean },
  { source: koreanTravel, language: languages.korean },
  { source: spanish, language: languages.spanish },
  { source: french, language: languages.french },
  { source: german, language: languages.german },
  { source: thai, language: languages.thai },
  { source: vietnamese, language: languages.vietnamese },
  { source: chinese, language: languages.chinese },
  { source: russian, language: languages.russian },
];
