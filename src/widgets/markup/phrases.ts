import type { Run } from "./markedLines";

export type Word = Run & {
  /** The words beside it have no readings, so its own may be wider than the word. */
  hasRoom?: boolean;
};

const opens = "（(「『［〈“‘";
const closes =
  "、。，．・：；？！）)」』］〉”’…～ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョ,.:;?!%";

/** The last letters of an ending, so that no "すか" stands on a line of its own. */
const rest = "(?:[ぁ-ゖ]{1,3}(?![ぁ-ゖ]))?";
const ending = `(?:[はを]|[ぁ-ゖ]{0,4}${rest})`;

/** Polite verbs stay whole, even one as long as "ありませんでしたか". */
const politeVerb =
  "(?:あり|おり|なり|でき|し|い)ま(?:す|した|しょう|せん(?:でした)?)[かねよ]?";

/** Words with their endings, such as "ラーメンを" or "plan"; of long runs a few letters at a time. */
const words = new RegExp(
  `[${opens}]*(?:` +
    `${politeVerb}|` +
    `[ぁ-ゖ]{0,6}?[がはをにもで](?=${politeVerb})|` +
    `[ぁ-ゖ]{1,6}${rest}|` +
    `[ァ-ヺー]+[\\u3400-\\u9fff]{0,2}${ending}|` +
    `[\\u3400-\\u9fff]{1,3}${ending}|` +
    "[^\\s\\u3000-\\u9fff\\uff00-\\uffef]+|" +
    `[^])[${closes}]*\\s*`,
  "g",
);

/** Cuts a line where it may break. What is together here stays so if there is room. */
export function phrases(line: readonly Run[]): Word[][] {
  const found: Word[][] = [];
  line.forEach((run, at) => {
    const texts = run.reading ? [run.text] : wordsBefore(run.text, line[at + 1]);
    const hasRoom = !line[at - 1]?.reading && !line[at + 1]?.reading;
    texts.forEach((text, part) => {
      const word = { ...run, text, hasRoom };
      const phrase = found.at(-1);
      const last = part === 0 && phrase?.at(-1);
      if (last && belongTogether(last, word)) phrase?.push(word);
      else found.push([word]);
    });
  });
  return found;
}

/**
 * Cuts a text where a line may break. Plain blanks at the end of a part would take no room, so they
 * become ones that don't break.
 */
export const wordsOf = (text: string): string[] =>
  (text.match(words) ?? []).map((word) => word.replaceAll(" ", "\u00A0"));

function wordsBefore(text: string, next?: Run): string[] {
  // The honorific of お茶 and ご飯 goes with what follows.
  const honorific = next?.reading && /.[おご]$/.test(text) ? text.slice(-1) : "";
  return [...wordsOf(text.slice(0, text.length - honorific.length)), honorific].filter(
    Boolean,
  );
}

function belongTogether(last: Run, next: Run): boolean {
  if (last.box !== next.box) return false;
  if (last.box !== undefined) return true;
  const [end, start] = [last.text.slice(-1), next.text[0]];
  return (
    closes.includes(start) ||
    opens.includes(end) ||
    (next.reading !== undefined && /^[おご]$/.test(last.text)) ||
    (/[ぁ-ゖ]/.test(start) && /[ぁ-ー\u3400-\u9fff]/.test(end))
  );
}
