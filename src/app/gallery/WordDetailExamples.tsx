import type { LanguageCode } from "@/data/languageCodes";
import { decorateWords } from "@/data/words/decorateWords";
import type { WordRow } from "@/data/words/partOfSpeech";
import { useAppDispatch } from "@/kit/store";
import {
  FavoriteWordDetailModal,
  tellWord,
} from "@/shared/word/popup/FavoriteWordDetailModal";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { Section } from "./Section";

const samples: [LanguageCode, WordRow][] = [
  [
    1,
    {
      word_code: "1",
      word: "wave",
      phonetic_kk: "wev",
      phonetic_uk: "weɪv",
      noun: "波浪",
      verb: "揮手",
      test_rate: 3,
      applicable_rate: 4,
      e_sentence_1: "A {wave} broke over the rocks.",
      c_sentence_1: "一道浪打在岩石上。",
      phrase_1: "make {waves} 興風作浪",
      synonyms: "ripple <n.> 漣漪",
      supplement_2: "heat wave 熱浪",
      book_code: "WEN01",
      level_code: "1",
      level_name: "家裡的一天",
    },
  ],
  [
    6,
    {
      word_code: "1",
      word: "《波-なみ》",
      phonetic: "なみ",
      word_mean_1: "波浪",
      word_mean_1_pos_1: "名",
      test_rate: 0,
      applicable_rate: 4,
      j_sentence_1: "{《波-なみ》}が《高-たか》いので、《泳-およ》げません。",
      c_sentence_1: "浪很高，不能游泳。",
      j_learning_focus_1: "《波-なみ》に《乗-の》る",
      learning_focus_1_pos_1_1: "慣",
      c_learning_focus_1_1: "乘著浪",
      learning_focus_1_pos_1_2: "慣",
      c_learning_focus_1_2: "順應潮流",
      j_derivative: "《津波-つなみ》",
      derivative_pos_1: "名",
      c_derivative: "海嘯",
    },
  ],
  [
    7,
    {
      word_code: "1",
      word: "파도",
      phonetic: "pado",
      noun: "波浪",
      k_sentence_1: "오늘은 {파도}가 높아요.",
      k_sentence_spelling_1: "Oneureun {pado}ga nopayo.",
      c_sentence_1: "今天浪很高。",
      chinese_etymology: "波濤",
      related_word: "바다",
      related_pos: "<名詞>",
      related_mean: "海",
      other_expression: "파도를 타다 衝浪|파도 소리 浪聲",
    },
  ],
];

/** A word over any screen, in the look of the favourites. */
export function WordDetailExamples() {
  const dispatch = useAppDispatch();

  return (
    <Section title="A word in full">
      {samples.map(([languageCode, row]) => {
        const [word] = decorateWords(languageCode, [row]) ?? [];
        return (
          <NeumorphismButton
            key={languageCode}
            text={String(row.word)}
            height={40}
            borderRadius={8}
            neomorphStyle={{ paddingHorizontal: 16 }}
            onPress={() => dispatch(tellWord(word))}
          />
        );
      })}
      <FavoriteWordDetailModal />
    </Section>
  );
}
