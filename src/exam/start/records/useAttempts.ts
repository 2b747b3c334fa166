import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { ExamComplete } from "@/data/exams/ExamComplete";
import { ExamRecords } from "@/data/exams/ExamRecords";
import type { ExamRecordRow } from "@/data/exams/ExamRecords";
import { log } from "@/platform/log";

type Attempts = { bookCode: string; records: ExamRecordRow[]; completed: string[] };

const none: Attempts = { bookCode: "", records: [], completed: [] };

/** A book's attempts and completed rounds, read at each visit. */
export function useAttempts(bookCode: string): Attempts {
  const isFocused = useIsFocused();
  const [attempts, setAttempts] = useState(none);

  useEffect(() => {
    if (!isFocused) return;
    let isCurrent = true;
    Promise.all([ExamRecords.ofBook(bookCode), ExamComplete.ofBook(bookCode)])
      .then(([records, completed]) => {
        if (isCurrent) setAttempts({ bookCode, records, completed });
      })
      .catch((error) => log.error("attempts", error));
    return () => {
      isCurrent = false;
    };
  }, [bookCode, isFocused]);

  return attempts.bookCode === bookCode ? attempts : none;
}
