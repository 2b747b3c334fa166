import { localDay } from "@/data/clock";
import type { IssueDetail } from "../CustomerService";

/** What a thread shows, from top to bottom. */
export type ThreadEntry =
  | { kind: "day"; day: string }
  | { kind: "member"; time: string; message: string; photos: string[] }
  | { kind: "service"; time: string; html: string };

export function threadEntries({ items }: IssueDetail): ThreadEntry[] {
  return items.flatMap(({ createDate, content, attach, beUser }, index) => {
    const day = dayOf(createDate);
    const time = readableTime(createDate);
    const isNewDay = index === 0 || day !== dayOf(items[index - 1].createDate);
    const entry: ThreadEntry = beUser
      ? { kind: "member", time, message: content, photos: attach }
      : { kind: "service", time, html: content };
    return isNewDay ? [{ kind: "day", day }, entry] : [entry];
  });
}

const dayOf = (moment: number) => localDay(new Date(moment));

/** The local time, in every language with the Chinese word for the half of the day. */
export function readableTime(moment: number): string {
  const date = new Date(moment);
  const [hours, minutes] = [date.getHours(), date.getMinutes()];
  const isMorning = hours < 12;
  const shown = isMorning ? hours : hours - 12 || 12;
  const twoDigits = (part: number) => String(part).padStart(2, "0");
  return `${isMorning ? "上午" : "下午"} ${twoDigits(shown)}:${twoDigits(minutes)}`;
}

/** The addresses of a thread's pictures, in the order in which they stand there. */
export const picturesIn = (entries: ThreadEntry[]): string[] =>
  entries.flatMap((entry) => {
    if (entry.kind === "member") return entry.photos.map(plainAddress);
    return entry.kind === "service" ? picturesOf(entry.html) : [];
  });

const picture = /<img\b[^>]*?\ssrc\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+))/gi;

function picturesOf(html: string): string[] {
  const sources = [...html.matchAll(picture)].map(([, ...forms]) =>
    forms.find((form) => form !== undefined),
  );
  return sources
    .filter((source) => source !== undefined)
    .map((source) => plainAddress(source.replaceAll("&amp;", "&")));
}

/** The address as a web page tells it when one of its pictures is pressed. */
export const plainAddress = (address: string): string =>
  URL.canParse(address) ? new URL(address).href : address;
