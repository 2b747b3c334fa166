/** A line of subtitles, with the seconds between which it shows. */
export type Cue = { from: number; to: number; text: string };

const time = String.raw`(?:(\d+):)?(\d\d):(\d\d\.\d{3})`;
const timing = new RegExp(String.raw`^\s*${time}\s+-->\s+${time}`);

const signs: { [name: string]: string } = {
  "&amp;": "&",
  "&lt;": "<",
  "&gt;": ">",
  "&nbsp;": " ",
};

/** Reads the cues of a WebVTT file as plain text. All else in it is left out. */
export function parseWebVtt(file: string): Cue[] {
  const blocks = file.replace(/\r\n?/g, "\n").split(/\n{2,}/);
  return blocks.flatMap((block) => {
    const lines = block.split("\n");
    const place = lines.findIndex((line) => timing.test(line));
    const found = timing.exec(lines[place] ?? "");
    if (!found) return [];
    const text = lines
      .slice(place + 1)
      .join("\n")
      .trimEnd()
      .replace(/<[^>]*>/g, "")
      .replace(/&\w+;/g, (sign) => signs[sign] ?? sign);
    return { from: seconds(found.slice(1, 4)), to: seconds(found.slice(4, 7)), text };
  });
}

const seconds = ([hours = "0", minutes, rest]: string[]) =>
  Number(hours) * 3600 + Number(minutes) * 60 + Number(rest);
