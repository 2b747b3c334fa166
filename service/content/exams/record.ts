import { join } from "node:path";
import { recordAll } from "../speech/record";
import type { Spoken } from "../speech/spoken";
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
