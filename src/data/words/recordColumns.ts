/** What a word's row takes from the learner's record, which a query calls `record`. */
export const recordColumns = `
  isView isLike learn_rate notes learned_days word_update_at
  word_card_score sentence_score reading_score spelling_score listening_score
  word_wrong_count word_correct_count sentence_wrong_count sentence_correct_count
  reading_wrong_count reading_correct_count spelling_wrong_count spelling_correct_count
  listening_wrong_count listening_correct_count
  is_latest_word_correct is_latest_sentence_correct is_latest_creading_correct
  is_latest_ereading_correct is_latest_spelling_correct is_latest_listening_correct
  last_learned_ebbinghaus last_learned_ebbinghaus_update_at remain_ebbinghaus`
  .trim()
  .split(/\s+/)
  .map((column) => `record.${column}`)
  .join(", ");
