import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { ExamRecordRow } from "@/data/exams/ExamRecords";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { PillButton } from "../../PillButton";
import { ExamRecordCell } from "./ExamRecordCell";

const shownAtFirst = 2;

/** The attempts at a round, the latest of them first. */
export function ExamRecordsView({ data }: { data: readonly ExamRecordRow[] }) {
  const { translations } = useTranslate();
  const [isExpanded, setIsExpanded] = useState(false);

  return (
    <View style={styles.list}>
      {data.slice(0, isExpanded ? undefined : shownAtFirst).map((record) => (
        <ExamRecordCell key={record.id} item={record} />
      ))}
      {!isExpanded && data.length > shownAtFirst && (
        <View style={styles.more}>
          <PillButton
            expands
            title={translations["Exam.DailyMultipleChoice.ExpandButton"]}
            onPress={() => setIsExpanded(true)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 16 },
  more: { paddingTop: 12 },
});
