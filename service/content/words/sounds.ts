import { spokenTexts, type SpokenText } from "./spokenTexts";
import { wordBooks } from "./wordBooks";

/** All that the word books say, each sound once. */
export function wordSounds(): SpokenText[] {
  const sounds = new Map<string, SpokenText>();
  for (const { source, language } of wordBooks) {
    for (const word of source.levels.flatMap((level) => level.words)) {
      for (const text of spokenTexts(word, language)) sounds.set(text.file, text);
    }
  }
  return [...sounds.values()];
}
