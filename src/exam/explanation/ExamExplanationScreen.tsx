import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { FormScroll } from "@/widgets/FormScroll";
import { PlainHeader } from "@/widgets/headers/PlainHeader";
import { KeyBoardAvoidingWrapper } from "@/widgets/KeyBoardAvoidingWrapper";
import { constant } from "@/widgets/theme";
import { ExamPager } from "../frame/ExamPager";
import { ExamToolbar } from "../frame/ExamToolbar";
import { actions } from "../taking/state";
import { explanationOf } from "./kinds/kinds";

/** The questions of a round once more, each with what is right and why. */
export function ExamExplanationScreen() {
  const { translations } = useTranslate();
  const { examQuestions, examIndex } = useAppSelector((state) => state.examArea);
  const question = examQuestions?.[examIndex];
  const Explanation = question && explanationOf(question);
  useAnalysisMode();

  return (
    <View style={styles.screen}>
      <PlainHeader
        themeColor={constant.WORD_THEME_COLOR}
        title={translations["Exam.Explantaion.Header.Analysis"]}
      />
      {question && <ExamToolbar analysisMode question={question} />}
      <KeyBoardAvoidingWrapper style={styles.screen}>
        {/* A new question begins at its top, and in silence. */}
        <FormScroll key={examIndex}>
          {Explanation && <Explanation question={question} />}
        </FormScroll>
      </KeyBoardAvoidingWrapper>
      <ExamPager />
    </View>
  );
}

/**
 * Marks the exam as being explained. Before its end, the explanation opens at the page's first
 * question.
 */
function useAnalysisMode() {
  const dispatch = useAppDispatch();
  const { examIndex, examFinish } = useAppSelector((state) => state.examArea);

  useFocusEffect(
    useCallback(() => {
      dispatch(actions.updateState({ analysisMode: true }));
      return () => {
        dispatch(actions.updateState({ analysisMode: false }));
      };
    }, [dispatch]),
  );

  const toFirst = useEffectEvent(() => {
    if (!examFinish) dispatch(actions.goto(examIndex));
  });
  useEffect(() => toFirst(), []);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
});
