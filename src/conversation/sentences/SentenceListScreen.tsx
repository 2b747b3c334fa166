import { useState } from "react";
import { anewAtEachOpening } from "@/kit/anewAtEachOpening";
import { useLoaded } from "@/kit/useLoaded";
import { useParams } from "@/kit/useParams";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { ExamModal } from "../exam/ExamModal";
import { SpokenList } from "../list/SpokenList";
import { openSentences } from "../list/state";
import { SentenceCard } from "./SentenceCard";

/** The sentences of a section. */
export const SentenceListScreen = anewAtEachOpening(function SentenceList() {
  const {
    bookCode = "",
    chapterCode = "",
    contentsCode = "",
    language = "",
  } = useParams<"SentenceList">();
  const { translations } = useTranslate();
  const [isExamOpen, setIsExamOpen] = useState(false);
  const section = { bookCode, chapterCode, contentsCode };
  const sentences = useLoaded(openSentences, section);

  return (
    <SpokenList
      title={translations["Conversation.SentenceList.Title"]}
      items={sentences}
      language={language}
      practice={translations["Conversation.SentenceList.Header.Test"]}
      startPractice={() => setIsExamOpen(true)}
      isHeaderPinned
      renderItem={(item) => <SentenceCard {...item} {...section} />}
    >
      <ExamModal {...section} modalVisible={isExamOpen} setModalVisible={setIsExamOpen} />
    </SpokenList>
  );
});
