import { join } from "node:path";
import { recordAll } from "../recording/recordAll";
import type { Spoken } from "../recording/spoken";
import { exams } from "./exams";

/** Run `npx tsx service/content/exams/record.ts` after a change of what the exams say. */

/** What all pages, and the questions on them, say. */
const allSpoken = exams
  .flatMap(({ rounds }) => rounds.flatMap(({ items }) => items))
  .flatMap((item): { spoken?: Spoken }[] =>
    "content" in item ? [item, ...item.content] : [item],
  )
  .flatMap(({ spoken }) => (spoken ? [spoken] : []));

recordAll(allSpoken, join(__dirname, "recorded"));
