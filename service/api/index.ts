import { albums } from "./albums/albums";
import { videos } from "./albums/videos";
import { homePage } from "./catalogue/home";
import { wordBooks } from "./catalogue/wordBooks";
import { conversationArea } from "./conversations/conversations";
import { device } from "./device";
import { exams } from "./exams/exams";
import type { Family } from "./family";
import { learningRecords } from "./learningRecords";
import { members } from "./members/members";
import { support } from "./support/support";

/** In this order their tables are made: those that refer to another family's come after it. */
export const families: Family[] = [
  members,
  device,
  learningRecords,
  homePage,
  wordBooks,
  exams,
  conversationArea,
  albums,
  videos,
  support,
];
