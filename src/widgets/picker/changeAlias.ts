const marks = /[!@%^*()+=<>?/,:;'"&#[\]~$_`\-{}|\\]/g;

/** Folds a text for the search: no capitals, no Vietnamese marks, no punctuation. */
export const changeAlias = (text = ""): string =>
  text
    .toLowerCase()
    .replace(/[à-ỹ]/g, bareVowel)
    .replaceAll("đ", "d")
    .replace(marks, " ")
    .replace(/ {2,}/g, " ")
    .trim();

/** Other letters with marks, as in Spanish or Czech, stay as they are. */
const vowels = {
  a: "àáạảãâầấậẩẫăằắặẳẵ",
  e: "èéẹẻẽêềếệểễ",
  i: "ìíịỉĩ",
  o: "òóọỏõôồốộổỗơờớợởỡ",
  u: "ùúụủũưừứựửữ",
  y: "ỳýỵỷỹ",
};

function bareVowel(letter: string): string {
  const found = Object.entries(vowels).find(([, marked]) => marked.includes(letter));
  return found?.[0] ?? letter;
}
