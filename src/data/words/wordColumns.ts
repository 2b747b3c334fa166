import { languageCodes, type LanguageCode } from "../languageCodes";

const place = "level_code level_name level_is_free word_code word_position word";

const shared = (phonetic: string) => `
  ${place} word_url_1 word_url_2 chinese_word ${phonetic}
  noun pronoun verb adverb adj perp conj interjection aux c_ph article
  test_rate applicable_rate applicable_level
  e_sentence_1 c_sentence_1 e_sentence_2 c_sentence_2 e_sentence_3 c_sentence_3
  tear_down phrase_1 phrase_2 phrase_3 synonyms antonyms derivatives
  learning_focus memory_method supplement_1 supplement_2 supplement_3
  e_sentence_url_1 e_sentence_url_2 e_sentence_url_3
  phrase_e_sentence_1 phrase_e_sentence_2 phrase_e_sentence_3
  phrase_c_sentence_1 phrase_c_sentence_2 phrase_c_sentence_3
  phrase_e_sentence_url_1 phrase_e_sentence_url_2 phrase_e_sentence_url_3
  view_chinese_word sentence_phrase english_explanation use_point`;

const japanese = `
  ${place} word_url_1 phonetic
  word_mean_1_pos_1 word_mean_1_pos_2 word_mean_1_pos_3 word_mean_1_pos_4
  word_mean_1_pos_5 word_mean_1_pos_6 word_mean_1_pos_7 word_mean_1
  word_mean_2_pos_1 word_mean_2_pos_2 word_mean_2_pos_3 word_mean_2_pos_4
  word_mean_2_pos_5 word_mean_2_pos_6 word_mean_2_pos_7 word_mean_2
  test_rate applicable_rate applicable_level
  j_sentence_1 j_sentence_2 j_sentence_3 c_sentence_1 c_sentence_2 c_sentence_3
  j_sentence_url_1 j_sentence_url_2 j_sentence_url_3
  j_synonyms synonyms_pos_1 synonyms_pos_2 synonyms_pos_3 synonyms_pos_4 c_synonyms
  j_antonyms antonyms_pos_1 antonyms_pos_2 antonyms_pos_3 antonyms_pos_4 antonyms_pos_5
  antonyms_pos_6 c_antonyms
  j_antonyms_2 antonyms_pos_1_2 antonyms_pos_2_2 antonyms_pos_3_2 antonyms_pos_4_2
  antonyms_pos_5_2 antonyms_pos_6_2 c_antonyms_2
  j_near_synonyms near_synonyms_pos_1 near_synonyms_pos_2 near_synonyms_pos_3
  near_synonyms_pos_4 c_near_synonyms
  j_learning_focus_1 learning_focus_1_pos_1_1 learning_focus_1_pos_2_1
  learning_focus_1_pos_3_1 learning_focus_1_pos_4_1 learning_focus_1_pos_5_1
  c_learning_focus_1_1 learning_focus_1_pos_1_2 learning_focus_1_pos_2_2
  learning_focus_1_pos_3_2 learning_focus_1_pos_4_2 learning_focus_1_pos_5_2
  c_learning_focus_1_2
  j_learning_focus_2 learning_focus_2_pos_1 learning_focus_2_pos_2 learning_focus_2_pos_3
  learning_focus_2_pos_4 learning_focus_2_pos_5 c_learning_focus_2
  j_learning_focus_3 learning_focus_3_pos_1 learning_focus_3_pos_2 learning_focus_3_pos_3
  learning_focus_3_pos_4 learning_focus_3_pos_5 c_learning_focus_3
  learning_focus memory_method supplement_1 supplement_2 supplement_3
  verb_conjugation_te_form verb_conjugation_ta_form verb_conjugation_fou_form
  verb_conjugation_ke_form verb_conjugation_yi_form verb_conjugation_taio_form
  verb_conjugation_shou_form verb_conjugation_shi_form verb_conjugation_shishou_form
  j_derivative derivative_pos_1 derivative_pos_2 derivative_pos_3 derivative_pos_4
  c_derivative confusing`;

const korean = `
  ${place} phonetic
  noun verb adj adverb interjection kuan_hsing pronoun yi_fu particle kuan_yung
  dependence_noun chieh_wei numeral
  chinese_etymology loanword_etymology applicable_rate applicable_level other_expression
  k_sentence_1 k_sentence_spelling_1 c_sentence_1
  related_word related_phonetic related_pos related_mean related_audio
  learning_focus memory_method supplement_1 supplement_2 supplement_3 test_rate
  word_url k_sentence_url_1
  k_sentence_2 k_sentence_spelling_2 c_sentence_2 k_sentence_url_2
  k_sentence_3 k_sentence_spelling_3 c_sentence_3 k_sentence_url_3
  article dai_guan dong_xing ming_fu ming_shu fu_ming guan_ming
  synonyms approximate antonyms derivatives`;

const namesIn = (columns: string) => columns.trim().split(/\s+/);

/** The columns of a book's words table, by study language. */
export function wordColumns(language: LanguageCode): string[] {
  switch (language) {
    case languageCodes.LANGUAGE_CODE_ENGLISH:
      return namesIn(shared("phonetic_kk phonetic_uk"));
    case languageCodes.LANGUAGE_CODE_JAPAN:
      return namesIn(japanese);
    case languageCodes.LANGUAGE_CODE_KOREA:
      return namesIn(korean);
    default:
      return namesIn(shared("phonetic"));
  }
}

const numbers = ["level_is_free", "word_position", "test_rate", "applicable_rate"];

export function wordColumnDefinition(column: string): string {
  return `${column} ${numbers.includes(column) ? "INTEGER" : "TEXT"}`;
}
