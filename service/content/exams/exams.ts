import { german } from "./german/exam";
import { gept } from "./gept/exam";
import { jlpt } from "./jlpt/exam";
import { topik } from "./topik/exam";
import { toeic } from "./toeic/exam";
import type { Exam } from "./types";

export const exams: Exam[] = [toeic, jlpt, topik, gept, german];
