export type DescriptionPart = { kind: "text" | "video"; content: string };

const frame = /<iframe\b([^>]*)>(?:[^]*?<\/iframe\s*>)?/gi;
const source = /\ssrc\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/i;

/**
 * A book's description, with the players of the given sites taken out of the text. A video's content is
 * its address. Other frames stay in the text, where phones run their scripts and browsers don't.
 */
export function descriptionParts(html: string, sites: string[]): DescriptionPart[] {
  const parts: DescriptionPart[] = [];
  let end = 0;
  for (const found of html.matchAll(frame)) {
    const address = addressIn(found[1]);
    if (!sites.some((site) => address.startsWith(`${site}/`))) continue;
    parts.push({ kind: "text", content: html.slice(end, found.index) });
    parts.push({ kind: "video", content: address });
    end = found.index + found[0].length;
  }
  parts.push({ kind: "text", content: html.slice(end) });
  return parts.filter(({ content }) => content.trim() !== "");
}

function addressIn(attributes: string): string {
  const [, double, single, bare] = source.exec(attributes) ?? [];
  const address = (double ?? single ?? bare ?? "").trim().replaceAll("&amp;", "&");
  return address.startsWith("//") ? `https:${address}` : address;
}
