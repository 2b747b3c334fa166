import type { NewBookNotice, PromoteEvent } from "@/data/NotifyService";

const areas = ["word", "exam", "kiv"] as const;

export type News = { events: PromoteEvent[]; notices: NewBookNotice[] };

export type NewsRow =
  | { kind: "heading"; topic: "events" | "books" }
  | { kind: "event"; event: PromoteEvent }
  | { kind: "area"; area: (typeof areas)[number] }
  | { kind: "notice"; notice: NewBookNotice; isLast: boolean };

/** What is on, then the new books below the names of their areas. */
export const newsRows = ({ events, notices }: News): NewsRow[] => [
  { kind: "heading", topic: "events" },
  ...events.map((event): NewsRow => ({ kind: "event", event })),
  { kind: "heading", topic: "books" },
  ...areas.flatMap((area): NewsRow[] => {
    const ofArea = notices.filter((notice) => notice.area === area);
    if (ofArea.length === 0) return [];
    return [
      { kind: "area", area },
      ...ofArea.map((notice, index): NewsRow => ({
        kind: "notice",
        notice,
        isLast: index === ofArea.length - 1,
      })),
    ];
  }),
];

export function newsKey(row: NewsRow): string {
  switch (row.kind) {
    case "heading":
      return row.topic;
    case "event":
      return `event ${row.event.id}`;
    case "area":
      return row.area;
    case "notice":
      return `notice ${row.notice.id}`;
  }
}
