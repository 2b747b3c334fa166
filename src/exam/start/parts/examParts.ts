import type { TextKey } from "@/i18n/texts/types";

export type Section = {
  title: TextKey;
  /** `label` is the `part` of the questions that belong to it. */
  parts: { title: TextKey; label: string }[];
  /** The `part` of the page that introduces the section, where that page has one of its own. */
  introduction?: string;
};

type Title =
  | "ListeningAll"
  | "ReadingAll"
  | "VerbalKnowledgeAll"
  | "ReadingAllJp"
  | "ListeningAllJp";

/** The texts of the parts are numbered in each section anew, unless `first` says otherwise. */
const section = (
  title: Title,
  texts: "" | "TOEIC." | "JLPT." | "TOPIK.",
  labels: string[],
  first = 1,
): Section => ({
  title: `Exam.StartExam.ExamPart.${title}`,
  parts: labels.map((label, index) => ({
    title: `Exam.StartExam.${texts}ExamPart.Part${first + index}` as TextKey,
    label,
  })),
});

/** "PART 1" and so on. */
const upTo = (count: number, name: string) =>
  Array.from({ length: count }, (_, index) => `${name}${index + 1}`);

const toeic = [
  {
    ...section("ListeningAll", "TOEIC.", ["PART 1", "PART 2", "PART 3", "PART 4"]),
    introduction: "LISTENING TEST",
  },
  {
    ...section("ReadingAll", "TOEIC.", ["PART 5", "PART 6", "PART 7"], 5),
    introduction: "READING TEST",
  },
];

const gept = [
  section("ListeningAll", "", upTo(4, "Listening Part ")),
  section("ReadingAll", "", upTo(3, "Reading Part ")),
];

const jlpt = (verbalKnowledgeParts: number) => [
  section("VerbalKnowledgeAll", "JLPT.", upTo(verbalKnowledgeParts, "言語知識もんだい")),
  section("ReadingAllJp", "JLPT.", upTo(6, "讀解もんだい")),
  section("ListeningAllJp", "JLPT.", upTo(4, "聽解もんだい")),
];

const topikListening = [
  "問句應答",
  "接續對話",
  "對話地點",
  "對話主題",
  "圖片選答",
  "對話情境",
  "講者想法",
  "敘述問題",
  "對話問題",
];
const topikReading = [
  "句子主題",
  "填空",
  "看圖片選出答案",
  "相符情境",
  "核心思想",
  "長文閱讀1",
  "句子排序",
  "長文閱讀2",
];

/** The parts of each kind of test, in their order on screen. */
export const examParts = {
  TOEIC: toeic,
  GEPT_ELEMENTARY: gept,
  GEPT_INTERMEDIATE: gept,
  JLPT_N4: jlpt(5),
  JLPT_N5: jlpt(4),
  TOPIK_I: [
    section("ListeningAll", "TOPIK.", topikListening),
    section("ReadingAll", "TOPIK.", topikReading),
  ],
  TOPIK_II: [
    section("ListeningAll", "TOPIK.", upTo(7, "聽力")),
    section("ReadingAll", "TOPIK.", upTo(14, "閱讀")),
  ],
} satisfies Record<string, Section[]>;
