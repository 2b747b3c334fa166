import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { usePage } from "@/kit/page";
import { useAppSelector } from "@/kit/store";
import { useBackRoute } from "@/kit/useBackRoute";
import { useParams } from "@/kit/useParams";
import { useLoaded } from "@/kit/useLoaded";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { Header } from "@/widgets/headers/Header";
import { useBackHandler } from "@/widgets/hooks/useBackHandler";
import { constant } from "@/widgets/theme";
import { NothingYet } from "../books/NothingYet";
import { openExams } from "../list/state";
import type { SentenceExamQuestion } from "../list/state";
import { chooseQuestions } from "./chooseQuestions";
import { SentenceExamContain } from "./SentenceExamContain";

/** The sentences of a section, to be put together from their words. */
export function SentenceExamScreen() {
  const { goBack } = usePage();
  const section = useParams<"SentenceExam">();
  const { translations } = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const alert = useAlert();
  const examType = useAppSelector((state) => state.conversationSentence.examType);
  const answer = useLoaded(openExams, section);
  const [exams, setExams] = useState<SentenceExamQuestion[]>([]);
  const [isEnded, setIsEnded] = useState(false);
  // The questions are chosen once. If the service answers again, the exam goes on with the same ones.
  if (exams.length === 0 && answer.data?.length)
    setExams(chooseQuestions(answer.data, examType));

  const leave = () => {
    if (exams.length === 0 || isEnded) {
      goBack();
      return;
    }
    alert({
      title: translations["Word.ExamResult.Alert"],
      content: translations["Conversation.SentencePractice.Exit"],
      cancelPress: null,
      confirmPress: () => setIsEnded(true),
    });
  };
  useBackRoute("Exam");
  useBackHandler(() => {
    leave();
    return true;
  });

  return (
    <View style={styles.page}>
      <Header
        themeColor={constant.THEME_COLOR}
        title={translations["Conversation.ExamModal.Title"]}
        goBack={leave}
      />
      <View style={[styles.page, { paddingBottom: bottom }]}>
        {exams.length > 0 ? (
          <SentenceExamContain exams={exams} endExam={isEnded} />
        ) : (
          <NothingYet of={answer} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
});
