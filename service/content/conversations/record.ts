import { join } from "node:path";
import { recordAll } from "../recording/recordAll";
import { conversations, sentencesOf } from "./conversations";

/** Run `npx tsx service/content/conversations/record.ts` after a change of what the books say. */
recordAll(
  conversations.flatMap(sentencesOf).map(({ spoken }) => spoken),
  join(__dirname, "recorded"),
);
