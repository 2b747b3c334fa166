import { anewAtEachOpening } from "@/kit/anewAtEachOpening";
import { goTo } from "@/kit/navigation";
import { useKeyed } from "@/kit/useKeyed";
import { useParams } from "@/kit/useParams";
import { useTranslate } from "@/i18n/LocalizationProvider";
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
  const section = { bookCode, chapterCode, contentsCode };
  const { data, status, load } = useKeyed(openSentences, section);

  return (
    <SpokenList
      title={translations["Conversation.SentenceList.Title"]}
      items={data}
      status={status}
      load={load}
      language={language}
      practice={translations["Conversation.SentenceList.Header.Test"]}
      startPractice={() => goTo("SentenceExam")}
      isHeaderPinned
      renderItem={(item) => <SentenceCard {...item} {...section} />}
    />
  );
});
