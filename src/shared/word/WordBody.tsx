import { languageTags } from "@/data/languageCodes";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { CommonBody } from "./CommonBody";
import { JapaneseBody } from "./JapaneseBody";
import { KoreanBody } from "./KoreanBody";
import type { WordLook } from "./looks";
import { StudyLanguage } from "./StudyText";

type Props = { word: DecoratedWord; look: WordLook };

/** All that a book knows about a word, on a page or in a pop-up. */
export const WordBody = (props: Props) => (
  <StudyLanguage value={languageTags[props.word.languageCode]}>
    <BodyInLanguage {...props} />
  </StudyLanguage>
);

function BodyInLanguage({ word, look }: Props) {
  switch (word.languageCode) {
    case 6:
      return <JapaneseBody word={word} look={look} />;
    case 7:
      return <KoreanBody word={word} look={look} />;
    default:
      return <CommonBody word={word} look={look} />;
  }
}
