import type { LangKey } from "@/i18n/languages";
import table from "./countries.json";

/** Digits without "+", by the country's code. The flags stand in this order. */
const callingCodes: Record<string, string> = table.callingCodes;
const names: Record<LangKey, Record<string, string>> = table.names;

type Country = {
  /** Two letters. */
  id: string;
  /** In the interface's language. */
  name: string;
};

/** In the order in which a reader of the language looks for them, Taiwan first. */
export const countriesIn = (language: LangKey): Country[] =>
  Object.entries(names[language]).map(([id, name]) => ({ id, name }));

export const nameIn = (language: LangKey, country: string) => names[language][country];

export const callingCodeOf = (country: string) => callingCodes[country];

export const flagPlace = (country: string) => Object.keys(callingCodes).indexOf(country);
