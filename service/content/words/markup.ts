/** The bare text: 《食-た》べる is 食べる. */
export const written = (text: string) => withoutMarks(text.replace(ruby, "$1"));

/** The text as it sounds: 《食-た》べる is たべる. */
export const spoken = (text: string) => withoutMarks(text.replace(ruby, "$2"));

const ruby = /《([^-》]*)-([^》]*)》/g;
const withoutMarks = (text: string) => text.replace(/[{}<>]/g, "").replace(/\|/g, ", ");

/** A sentence with one {…} as a question: what stands there, and the sentence without it. */
export function gapIn(sentence: string): { answer: string; question: string } | null {
  const marked = sentence.match(/\{[^}]*\}/g);
  if (marked?.length !== 1) return null;
  return {
    answer: marked[0].slice(1, -1),
    question: sentence.replace(marked[0], "____"),
  };
}
