import { StyleSheet, View } from "react-native";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import type { ExamBookRounds } from "@/data/client/exams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { constant, space, type } from "@/widgets/theme";
import { actions as examBook } from "../books/state";
import { openRun } from "../taking/openRun";
import { actions as examArea } from "../taking/state";
import { BlockTitle } from "./BlockTitle";
import { examSettingsOf } from "./examSettings";
import { SelectExamPart } from "./parts/SelectExamPart";
import { useAttempts } from "./records/useAttempts";
import { RoundCard } from "./RoundCard";
import { TextWithCheckbox } from "./TextWithCheckbox";
import type { Run } from "./useRun";

type Props = { book: ExamBookRounds; run: Run };

/** The rounds of a book, the mode, the parts, and the way into the exam. */
export function RunSettings({ book, run }: Props) {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const alertAction = useAlert();
  const selectedRound = useAppSelector((state) => state.examBook.selectedRound);
  const { chapter: rounds, exam_category: kind } = book;

  const { records, completed } = useAttempts(book.book_code);

  const selectRound = (name: string) =>
    dispatch(examBook.updateState({ selectedRound: name }));

  const start = () => {
    // A study record may name a round that the book no longer has.
    if (!rounds.some(({ name }) => name === selectedRound)) {
      return alertAction({
        title: translations["Exam.Alert.Title.SelectChapter"],
        content: translations["Exam.Alert.Content.SelectChapter"],
        positiveButtonText: translations["Alert.Title.Close"],
      });
    }
    dispatch(examArea.reset());
    openRun("ExamScreen", {
      bookCode: book.book_code,
      bookName: book.book_name,
      chapter: selectedRound,
      examSettings: examSettingsOf(book, run.mode, run.parts),
    });
  };

  return (
    <>
      <BlockTitle text={translations["Exam.StartExam.SelectRound"]} />
      {rounds.map((round, index) => (
        <RoundCard
          key={index}
          round={round}
          isLast={index === rounds.length - 1}
          records={records.filter(({ chapter }) => chapter === round.name)}
          isCompleted={completed.includes(round.name)}
          selected={round.name === selectedRound}
          setSelectedRound={selectRound}
        />
      ))}
      {kind ? (
        <>
          <BlockTitle text={translations["Exam.StartExam.ExamMode"]} />
          <View style={styles.modes}>
            {(["practice", "test"] as const).map((mode) => (
              <TextWithCheckbox
                key={mode}
                isRadio
                title={translations[modeTitles[mode]]}
                selected={run.mode === mode}
                onPress={() => run.setMode(mode)}
              />
            ))}
          </View>
        </>
      ) : null}
      {run.mode === "practice" && (
        <SelectExamPart type={kind} chosen={run.parts} onChoose={run.setParts} />
      )}
      <NeumorphismButton
        text={translations["Exam.StartExam.Start"]}
        neomorphStyle={styles.start}
        textStyle={styles.startText}
        onPress={start}
      />
    </>
  );
}

const modeTitles = {
  practice: "Exam.StartExam.ExamMode.Practice",
  test: "Exam.StartExam.ExamMode.Test",
} as const;

const styles = StyleSheet.create({
  modes: { flexDirection: "row", gap: space.md },
  start: {
    alignSelf: "center",
    width: "50%",
    height: 50,
    marginTop: space.lg,
    borderRadius: 25,
  },
  startText: { ...type.fs18B, color: constant.THEME_COLOR },
});
