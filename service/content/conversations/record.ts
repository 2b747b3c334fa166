import { join } from "node:path";
import { recordAll } from "../recording/recordAll";
import { conversationTexts } from "./conversations";

/** Run `npx tsx service/content/conversations/record.ts` after a change of what the books say. */
recordAll(conversationTexts(), join(__dirname, "recorded"));
