export type OutlineRun = { kind: "text" | "box"; text: string };

/** Cuts a text into rows at "|", and each row into boxed and plain runs, marks taken off. */
export function outlineRows(content: string, start: string, end: string): OutlineRun[][] {
  return content.split("|").map((row) => {
    const runs: OutlineRun[] = [];
    let at = 0;
    while (at < row.length) {
      const open = row.indexOf(start, at);
      const close = open < 0 ? -1 : row.indexOf(end, open + start.length);
      if (close < 0) {
        runs.push({ kind: "text", text: row.slice(at) });
        break;
      }
      if (open > at) runs.push({ kind: "text", text: row.slice(at, open) });
      runs.push({ kind: "box", text: row.slice(open + start.length, close) });
      at = close + end.length;
    }
    return runs;
  });
}
