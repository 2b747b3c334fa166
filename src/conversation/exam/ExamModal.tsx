import { useEffect } from "react";
import { goTo } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import type { ExamCodes } from "@/data/client/conversation";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { ExamSheet } from "@/shared/quiz/ExamSheet";
import { actions as conversationSentence } from "../list/state";

type Props = ExamCodes & {
  modalVisible: boolean;
  setModalVisible: (visible: boolean) => void;
};

const kinds = [
  ["listening", "Conversation.ExamModal.Listening"],
  ["reading", "Conversation.ExamModal.Reading"],
] as const;

/** What the exam on the sentences of a section shall ask. Its questions are loaded meanwhile. */
export function ExamModal({
  modalVisible,
  setModalVisible,
  bookCode,
  contentsCode,
}: Props) {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const examType = useAppSelector((state) => state.conversationSentence.examType);

  useEffect(() => {
    if (!modalVisible) return;
    dispatch(conversationSentence.getSentenceExams({ bookCode, contentsCode }));
  }, [bookCode, contentsCode, dispatch, modalVisible]);

  return (
    <ExamSheet
      isOpen={modalVisible}
      onClose={() => setModalVisible(false)}
      title={translations["Conversation.ExamModal.Title"]}
      kinds={kinds.map(([kind, title]) => ({
        title: translations[title],
        isOn: examType[kind],
        toggle: () =>
          dispatch(conversationSentence.updateExamType({ [kind]: !examType[kind] })),
      }))}
      startLabel={translations["Conversation.ExamModal.Start"]}
      start={() => goTo("SentenceExam", { bookCode, contentsCode })}
    />
  );
}
