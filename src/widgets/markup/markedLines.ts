type Look = {
  isKey?: boolean;
  isUnderlined?: boolean;
  isTitle?: boolean;
  /** Runs in one box share its number. */
  box?: number;
};

/** A piece of a marked text that looks the same from end to end. */
export type Run = Look & {
  text: string;
  /** Stands small above the text. */
  reading?: string;
};

/** What a mark begins or ends. A box begins with a number of its own. */
const looks: Record<string, Look> = {
  "{": { isKey: true },
  "}": { isKey: false },
  "〔": { isUnderlined: true },
  "〕": { isUnderlined: false },
  "【": { isTitle: true },
  "】": { isTitle: false },
  ">": { box: undefined },
};

const opening: Record<string, string> = {
  "》": "《",
  "}": "{",
  "〕": "〔",
  "】": "【",
  ">": "<",
};

/**
 * Reads the marks of Japanese texts: 《base-reading》, {highlighted}, 〔underlined〕, 【title】,
 * <boxed>, and "|" for a new line. A mark without its partner stays in the text as it is.
 */
export function markedLines(text: string): Run[][] {
  // Texts at even places, the marks between them at odd ones.
  const pieces = text.split(/([《》{}〔〕【】<>|])/);
  const partners = partnersIn(pieces);
  const lines: Run[][] = [[]];
  let look: Look = {};

  for (let at = 0; at < pieces.length; at += 1) {
    const piece = pieces[at];
    const line = lines[lines.length - 1];
    const partner = partners.get(at);
    if (at % 2 === 0 || (partner === undefined && piece !== "|")) {
      if (piece) line.push({ ...look, text: piece });
    } else if (partner === undefined) {
      lines.push([]);
    } else if (piece === "《") {
      line.push({ ...look, ...ruby(pieces.slice(at + 1, partner)) });
      at = partner;
    } else {
      look = { ...look, ...(piece === "<" ? { box: at } : looks[piece]) };
    }
  }
  return lines;
}

/** A mark inside concerns the whole word. */
function ruby(pieces: string[]): Run {
  const [text, reading] = pieces
    .filter((_piece, at) => at % 2 === 0)
    .join("")
    .split("-");
  return {
    text,
    ...(reading && { reading }),
    ...(pieces.includes("{") && looks["{"]),
    ...(pieces.includes("〔") && looks["〔"]),
  };
}

/** The place of each mark's other half, innermost pairs only. */
function partnersIn(pieces: string[]): Map<number, number> {
  const open = new Map<string, number>();
  const partners = new Map<number, number>();
  for (let at = 1; at < pieces.length; at += 2) {
    const partner = open.get(opening[pieces[at]]);
    if (partner === undefined) {
      open.set(pieces[at], at);
    } else {
      partners.set(partner, at).set(at, partner);
      open.delete(pieces[partner]);
    }
  }
  return partners;
}
