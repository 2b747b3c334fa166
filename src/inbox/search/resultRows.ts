import { zhTw } from "@/i18n/texts/zhTw";
import type { FoundBook } from "./findBooks";

/** The areas that results are shown by. Their titles are in Chinese, whatever the app speaks. */
export const resultAreas = {
  kiv: zhTw["Homepage.MyCloudScreen.KIV"].replace(/^KIV /, ""),
  word: zhTw["Homepage.NavigationList.Word"],
  exam: zhTw["Exam.ExamHomePageScreen.Title"],
};
export type ResultArea = keyof typeof resultAreas;

type ResultRow = { kind: "area"; area: ResultArea } | { kind: "book"; book: FoundBook };

/** The results by area, as one list. Of a collapsed area only its bar stands there. */
export const resultRows = (
  books: readonly FoundBook[],
  collapsed: readonly ResultArea[],
): ResultRow[] =>
  (Object.keys(resultAreas) as ResultArea[]).flatMap((area) => {
    const ofArea = books.filter((book) => book.area === area);
    if (ofArea.length === 0) return [];
    const shown = collapsed.includes(area) ? [] : ofArea;
    return [
      { kind: "area" as const, area },
      ...shown.map((book) => ({ kind: "book" as const, book })),
    ];
  });
