/** "sun [sʌn]" as its word and its transcription, brackets included. */
export function splitQuestion(question: string): [word: string, phonetic: string] {
  const start = question.indexOf("[");
  return start > 0
    ? [question.slice(0, start).trim(), question.slice(start)]
    : [question, ""];
}
