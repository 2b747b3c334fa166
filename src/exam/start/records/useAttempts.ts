import { useQuery } from "@/kit/useQuery";
import { ExamComplete } from "@/data/exams/ExamComplete";
import { ExamRecords } from "@/data/exams/ExamRecords";
import type { ExamRecordRow } from "@/data/exams/ExamRecords";

type Attempts = { records: ExamRecordRow[]; completed: string[] };

const none: Attempts = { records: [], completed: [] };

/** A book's attempts and completed rounds, read at each visit. */
export function useAttempts(bookCode: string): Attempts {
  const { data } = useQuery(async () => {
    const [records, completed] = await Promise.all([
      ExamRecords.ofBook(bookCode),
      ExamComplete.ofBook(bookCode),
    ]);
    return { records, completed };
  }, bookCode);

  return data ?? none;
}
