import { constant } from "../theme";

/*
 * Texts of books carry marks of one character each: <boxed>, 《base-reading》, {highlighted},
 * 〔underlined〕, 【title】, and "|" for a new line. These functions turn them into HTML. A mark
 * without its partner stays in the text as it is.
 */

/** The third argument is not used; word pages pass it. */
export function geneRubyFormat(
  text: string | null | undefined,
  fontSize = 32,
  _rubyFontSize?: number,
  themeColor: string = constant.LAYER_TWO_BLUE,
): string {
  return label(text, `font-size:${fontSize}px;`, themeColor);
}

type RubyText = {
  content: string | null | undefined;
  textColor?: string;
  fontSize?: number;
  lineHeight?: number;
  fontWeight?: string;
  themeColor?: string;
};

export function geneRubyFormatNew({
  content,
  textColor = "black",
  fontSize = 32,
  lineHeight = 32,
  fontWeight = "400",
  themeColor = constant.LAYER_TWO_BLUE,
}: RubyText): string {
  const style = `font-size:${fontSize}px;color:${textColor};line-height:${lineHeight}px;font-weight:${fontWeight}`;
  return label(content, style, themeColor);
}

function label(
  text: string | null | undefined,
  style: string,
  themeColor: string,
): string {
  if (!text) return "";
  const box = `<span style="color:${themeColor};border:1px ${themeColor} solid;padding: 3px;text-align: center;">`;
  const highlight = `<span style="color:${themeColor};">`;

  // Boxes come first, since "<" and ">" also mark HTML. After this, the text has none of its own
  // left, and so brings no tags along.
  let html = replacePairs(text, "<", ">", box, "</span>", { "<": "&lt;", ">": "&gt;" });
  html = ruby(html);
  html = changeHTMLLine(html);
  html = replacePairs(html, "{", "}", highlight, "</span>");
  html = replacePairs(html, "〔", "〕", "<u>", "</u>");
  html = replacePairs(html, "【", "】", titleStart, titleEnd);
  return `<label style="${style}">${html}</label>`;
}

const titleStart =
  `<span style="width:86px;height:24px">` +
  `<span style="font-size:20px;font-weight:bold;line-height:32px;color:${constant.GRAY_TEXT}"> — `;
const titleEnd = " — </span></span>";

function ruby(text: string): string {
  return text.replace(/《([^《》]*)》/g, (_mark, inside: string) => {
    const [base, reading] = inside.split("-");
    return reading === undefined ? base : `<ruby>${base}<rt>${reading}</rt></ruby>`;
  });
}

/** A text in a frame, for parts of speech. The margins take no unit. */
export function generateOutline(
  text: string,
  marginLeft = 0,
  marginRight = 0,
  fontSize = 16,
  color: string = constant.LAYER_ONE_BLUE,
): string {
  const style =
    `border-style:solid;border-width:1px;border-color:${color};` +
    `margin-left:${marginLeft};margin-right:${marginRight};` +
    `text-align:center;color:${color};font-size:${fontSize}px;padding:3px;`;
  return `<span style="${style}">${text}</span>`;
}

export const changeHTMLLine = (text: string | null | undefined): string =>
  text?.replaceAll("|", "<br>") ?? "";

/** Colours what stands between the marks, which may be of any length. */
export const parseHTMLTextColor = (
  text: string | null | undefined,
  color: string,
  open: string,
  close: string,
): string =>
  replacePairs(text ?? "", open, close, `<span style="color:${color};">`, "</span>");

/** Puts tags in the place of marks that have a partner; the others stay, or become `alone`. */
function replacePairs(
  text: string,
  open: string,
  close: string,
  openTag: string,
  closeTag: string,
  alone: Record<string, string> = {},
): string {
  const marks = [open, close].map((mark) => mark.replace(/\W/g, "\\$&"));
  // Texts at even places, the marks between them at odd ones.
  const pieces = text.split(new RegExp(`(${marks.join("|")})`));
  const waiting: number[] = [];
  const paired = new Map<number, string>();
  for (let at = 1; at < pieces.length; at += 2) {
    if (pieces[at] === open) {
      waiting.push(at);
    } else {
      const partner = waiting.pop();
      if (partner !== undefined) paired.set(partner, openTag).set(at, closeTag);
    }
  }
  return pieces
    .map((piece, at) => (at % 2 ? (paired.get(at) ?? alone[piece] ?? piece) : piece))
    .join("");
}
