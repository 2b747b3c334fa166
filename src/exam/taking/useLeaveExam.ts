import { usePage } from "@/kit/page";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { actions } from "./state";

/** The way out of a running exam: to hand it in, to throw it away, or to go on after all. */
export function useLeaveExam() {
  const { goBack, goOnTo } = usePage();
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const alert = useAlert();
  const hasQuestions = useAppSelector(({ examArea }) =>
    Boolean(examArea.examQuestions?.length),
  );

  const throwAway = () => {
    dispatch(actions.deleteUndoneExamRecord());
    goOnTo("ExamHomePageScreen", { page: "startExam" });
  };

  const askToHandIn = () =>
    alert({
      title: translations["Exam.Alert.Title.HandIn"],
      content: translations["Exam.Alert.Content.ExitTest"],
      negativeButtonText: translations["Exam.Alert.Button.Leave"],
      positiveButtonText: translations["Exam.Alert.Button.HandIn"],
      cancelPress: throwAway,
      confirmPress: () => dispatch(actions.handInExam()),
      cancelable: false,
    });

  return () => {
    if (!hasQuestions) {
      goBack();
      return;
    }
    dispatch(actions.setPause(true));
    alert({
      title: translations["Word.ExamResult.Alert"],
      content: translations["Word.ExamResult.ExitExam"],
      negativeButtonText: translations["Exam.Alert.Button.NotHandIn"],
      positiveButtonText: translations["Alert.Title.End"],
      cancelPress: () => dispatch(actions.setPause(false)),
      confirmPress: askToHandIn,
      cancelable: false,
    });
  };
}
