import { Image, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import arrowLeft from "@/assets/screen/ExamArea/arrow_left.png";
import arrowRight from "@/assets/screen/ExamArea/arrow_right.png";
import { goTo } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";
import { offersNext, offersPrevious } from "../taking/paging";
import { actions } from "../taking/state";
import { useEnterSection } from "./useEnterSection";

/** The ways to the question before and the next one. */
export function ExamPager() {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const exam = useAppSelector(({ examArea }) => examArea);
  const goOn = useGoOn();
  const { isLoading } = exam;

  return (
    <View style={[styles.bar, { marginBottom: bottom }]}>
      {offersPrevious(exam) && (
        <Press
          disabled={isLoading}
          style={styles.button}
          onPress={() => dispatch(actions.previousQuestion())}
        >
          <Image source={arrowLeft} />
          <Text style={[styles.text, styles.previous]}>
            {translations["Exam.ExamPager.Previous"]}
          </Text>
        </Press>
      )}
      {offersNext(exam) && (
        <Press
          disabled={isLoading}
          style={[styles.button, styles.nextButton]}
          onPress={goOn}
        >
          <Text style={[styles.text, styles.next]}>
            {translations["Exam.ExamPager.Next"]}
          </Text>
          <Image source={arrowRight} />
        </Press>
      )}
    </View>
  );
}

/** Leads to the next question. Asks the learner first where there is no way back. */
function useGoOn() {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const alert = useAlert();
  const askToEnter = useEnterSection();
  const { examQuestions, examIndex, examSettings, examFinish, analysisMode } =
    useAppSelector(({ examArea }) => examArea);

  return () => {
    const next = () => dispatch(actions.nextQuestion());
    const [here, following] = examQuestions?.slice(examIndex, examIndex + 2) ?? [];
    if (!following) {
      alert({
        title: translations["Exam.Alert.Title.HandIn"],
        content: translations["Exam.Alert.Content.HandIn"],
        negativeButtonText: translations["Exam.Alert.Button.NotHandIn"],
        positiveButtonText: translations["Exam.Alert.Button.HandIn"],
        cancelPress: null,
        confirmPress: examFinish ? () => goTo("ExamResultScreen") : next,
      });
    } else if (
      examSettings.examMode === "test" &&
      !analysisMode &&
      here.category !== following.category
    ) {
      askToEnter(following.category, next);
    } else {
      next();
    }
  };
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", height: 80, paddingHorizontal: 20 },
  button: { flexDirection: "row", alignItems: "center", gap: 2 },
  nextButton: { marginLeft: "auto" },
  text: { ...type.fs20B },
  previous: { color: constant.LAYER_TWO_BLUE },
  next: { color: constant.WORD_TITLE_TEXT_COLOR },
});
