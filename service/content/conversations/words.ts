import type { SentenceExamItem } from "@/data/client/conversation";

/**
 * The pieces that a sentence is put together from. A text is cut at its blanks, or at "|" where it
 * has none. Neither capitals nor punctuation give a place away.
 */
export function wordsOf(text: string): Required<SentenceExamItem>["words"] {
  const pieces = text.split(text.includes("|") ? "|" : " ");
  return pieces.map((piece, index) => {
    const isFirst = index === 0 || /[.!?]$/.test(pieces[index - 1]);
    const word = piece.replace(/[.,!?、。{}〔〕]/g, "");
    return {
      word: isFirst && !/^I\b/.test(word) ? word.toLowerCase() : word,
      position: index + 1,
    };
  });
}
