import type { LanguageCode } from "@/data/languageCodes";
import { isLanguageCode } from "@/data/languageCodes";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useListToolbar } from "@/shared/list/WordToolbar";
import type { ToolbarData } from "@/shared/list/WordToolbar";

/**
 * How the text keys of each study language end: those of its four display modes, then those of its
 * two alphabetical orders. A mode spells out its steps: "EECC" is the word, word and meaning, the
 * meaning.
 */
const endings = {
  1: [["EECC", "ECCE", "CEEC", "ECEC"], "AZ", "ZA"],
  6: [["JJCC", "JCCJ", "CJJC", "JCJC"], "JAZ", "JZA"],
  7: [["KKCC", "KCCK", "CKKC", "KCKC"], "KAZ", "KZA"],
  8: [["SSCC", "SCCS", "CSSC", "SCSC"], "SAZ", "SZA"],
  9: [["FFCC", "FCCF", "CFFC", "FCFC"], "FAZ", "FZA"],
  10: [["GGCC", "GCCG", "CGGC", "GCGC"], "GAZ", "GZA"],
  11: [["TTCC", "TCCT", "CTTC", "TCTC"], "TAZ", "TZA"],
  12: [["VVCC", "VCCV", "CVVC", "VCVC"], "VAZ", "VZA"],
  13: [["ccCC", "cCCc", "CccC", "cCcC"], "CAZ", "CZA"],
  14: [["RRCC", "RCCR", "CRRC", "RCRC"], "RAZ", "RZA"],
} as const satisfies Record<LanguageCode, unknown>;

/** The display modes of a study language; none while it is not known. */
export function useWordTitleOptions(languageCode: unknown) {
  const { translations } = useTranslate();
  if (!isLanguageCode(languageCode)) return [];
  const [modes] = endings[languageCode];
  return modes.map((mode, id) => ({ id, title: translations[`Word.WordList.${mode}`] }));
}

/** The orders of a list in that language. */
export function useSortTitleOptions(languageCode: unknown) {
  const { translations } = useTranslate();
  if (!isLanguageCode(languageCode)) return [];
  const [, forwards, backwards] = endings[languageCode];
  return [
    translations["Word.WordList.SortByDefault"],
    translations[`Word.WordList.SortBy${forwards}`],
    translations[`Word.WordList.SortBy${backwards}`],
    translations["Word.WordList.SortByBin"],
    translations["Word.WordList.SortByRandom"],
  ].map((title, id) => ({ id, title }));
}

/** The toolbar of a list that shows its words in this mode and order. */
export function useToolbarOptions(
  languageCode: unknown,
  mode = 0,
  sort = 0,
): ToolbarData | undefined {
  const modes = useWordTitleOptions(languageCode);
  const sorts = useSortTitleOptions(languageCode);
  const toolbar = useListToolbar(modes[mode]?.title ?? "", sorts[sort]?.title ?? "");
  return modes.length > 0 ? toolbar : undefined;
}
