import { useRoute } from "@react-navigation/native";
import type { ComponentType } from "react";
import { useAppDispatch } from "@/kit/store";
import type { QuestionKind } from "@/data/words/chooseExam";
import { useCoverFor } from "@/platform/cover";
import { ExamProgress } from "@/shared/quiz/ExamProgress";
import { ChineseToEnglish } from "./questions/ChineseToEnglish";
import { EnglishToChinese } from "./questions/EnglishToChinese";
import { Listening } from "./questions/Listening";
import type { QuestionProps } from "./questions/QuestionProps";
import { ShortSentence } from "./questions/ShortSentence";
import { Spelling } from "./questions/Spelling";
import { ExamResult } from "./result/ExamResult";
import { actions } from "./state";
import type { WordExam } from "./state";

const questions: Record<QuestionKind, ComponentType<QuestionProps>> = {
  sentence: ShortSentence,
  listening: Listening,
  creading: ChineseToEnglish,
  ereading: EnglishToChinese,
  spelling: Spelling,
};

export function WordExamContain({ exam }: { exam: WordExam }) {
  const { key } = useRoute();
  const dispatch = useAppDispatch();
  const { exams, examIndex, languageCode, showResult } = exam;
  useCoverFor(examIndex);
  if (showResult) return <ExamResult exam={exam} />;

  const question = exams[examIndex];
  const Question = question && questions[question.type];

  return (
    <>
      <ExamProgress total={exams.length} done={examIndex} />
      {Question ? (
        <Question
          question={question}
          languageCode={languageCode}
          onAnswer={(isCorrect, pause) =>
            dispatch(actions.nextExam(key, isCorrect, pause))
          }
        />
      ) : (
        <ExamResult exam={exam} />
      )}
    </>
  );
}
