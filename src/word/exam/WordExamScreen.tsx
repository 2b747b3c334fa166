import { useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { usePage } from "@/kit/page";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useBackRoute } from "@/kit/useBackRoute";
import { useParams } from "@/kit/useParams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { Header } from "@/widgets/headers/Header";
import { KeyBoardAvoidingWrapper } from "@/widgets/KeyBoardAvoidingWrapper";
import { useBackHandler } from "@/widgets/hooks/useBackHandler";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { NothingHere } from "@/widgets/NothingHere";
import { constant } from "@/widgets/theme";
import { actions, selectExam } from "./state";
import { WordExamContain } from "./WordExamContain";

/** An exam on the words of a level, up to its result. */
export function WordExamScreen() {
  const { goBack } = usePage();
  const { key } = useRoute();
  const { bookCode, levelCode } = useParams<"WordExam">();
  const { translations } = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const alert = useAlert();
  const { status, data: exam } = useAppSelector(selectExam(key));

  useEffect(() => {
    dispatch(actions.fetchExams(key, bookCode, levelCode));
    return () => {
      dispatch(actions.close(key));
    };
  }, [bookCode, dispatch, key, levelCode]);

  const leave = () => {
    if (!exam?.exams.length || exam.showResult) {
      goBack();
      return;
    }
    alert({
      title: translations["Word.ExamResult.Alert"],
      content: translations["Word.ExamResult.ExitExam"],
      cancelPress: null,
      confirmPress: () => dispatch(actions.showResult(key)),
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
        title={exam?.bookName ?? ""}
        goBack={leave}
      />
      <KeyBoardAvoidingWrapper style={styles.page}>
        <View style={[styles.page, { paddingBottom: bottom }]}>
          <LoadingIndicator
            show={status === "loading"}
            themeColor={constant.THEME_COLOR}
          />
          {exam &&
            (exam.exams.length > 0 ? <WordExamContain exam={exam} /> : <NothingHere />)}
        </View>
      </KeyBoardAvoidingWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
});
