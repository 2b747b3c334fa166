import { goTo } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { ExamSheet } from "@/shared/quiz/ExamSheet";
import { actions as exam, routeKinds } from "../state";

type Props = {
  modalVisible: boolean;
  setModalVisible: (visible: boolean) => void;
  bookCode: string;
  levelCode: string;
};

const kinds = [
  ["enableListening", "Word.ExamModal.Listening"],
  ["enableSpelling", "Word.ExamModal.Spelling"],
  ["enableCloze", "Word.ExamModal.Cloze"],
  ["enableReading", "Word.ExamModal.Reading"],
] as const;

/** What the word exam of a level shall ask. */
export function ExamModal({ modalVisible, setModalVisible, bookCode, levelCode }: Props) {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const enabled = useAppSelector((state) => state.exam);

  return (
    <ExamSheet
      isOpen={modalVisible}
      onClose={() => setModalVisible(false)}
      title={translations["Word.ExamModal.Title"]}
      kinds={kinds.map(([kind, title]) => ({
        title: translations[title],
        isOn: enabled[kind],
        toggle: () => dispatch(exam.updateState({ [kind]: !enabled[kind] })),
      }))}
      startLabel={translations["Word.ExamModal.Start"]}
      start={() => goTo("WordExam", { bookCode, levelCode, ...routeKinds(enabled) })}
    />
  );
}
