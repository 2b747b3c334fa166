import { usePage } from "@/kit/page";
import { useParams } from "@/kit/useParams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { ExamClosing } from "@/shared/quiz/ExamClosing";

/** Each question was left with the right answer, so there is no score. */
export function ExamResult() {
  const { replaceWith } = usePage();
  const section = useParams<"SentenceExam">();
  const { translations } = useTranslate();

  return (
    <ExamClosing
      title={translations["Conversation.ExamResult.Title"]}
      again={() => replaceWith("SentenceExam", section)}
    />
  );
}
