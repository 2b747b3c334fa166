import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { heldOf } from "@/kit/keyed";
import { keyOf } from "@/kit/keyedSlice";
import { goBack } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { Header } from "@/widgets/headers/Header";
import { useBackHandler } from "@/widgets/hooks/useBackHandler";
import { constant } from "@/widgets/theme";
import { NothingYet } from "../books/NothingYet";
import { actions, openExams } from "../list/state";
import type { SentenceExamQuestion } from "../list/state";
import { chooseQuestions } from "./chooseQuestions";
import { SentenceExamContain } from "./SentenceExamContain";

/** The sentences of a section, to be put together from their words. */
export function WordExamScreen() {
  const section = useParams<"SentenceExam">();
  const { translations } = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const alert = useAlert();
  const examType = useAppSelector((state) => state.conversationSentence.examType);
  const { data, status } = heldOf(useAppSelector(openExams.read), keyOf(section));
  const [exams, setExams] = useState<SentenceExamQuestion[]>([]);
  const [isEnded, setIsEnded] = useState(false);
  // Later answers leave the run as it is.
  if (exams.length === 0 && data?.length) setExams(chooseQuestions(data, examType));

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
          <NothingYet
            status={status}
            load={() => dispatch(actions.getSentenceExams(section))}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
});
