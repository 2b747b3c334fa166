import { join } from "node:path";
import { recordAll } from "../recording/recordAll";
import { examTexts } from "./exams";

/** Run `npx tsx service/content/exams/record.ts` after a change of what the exams say. */
recordAll(examTexts(), join(__dirname, "recorded"));
