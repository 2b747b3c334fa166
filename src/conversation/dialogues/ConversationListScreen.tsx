import { useState } from "react";
import { anewAtEachOpening } from "@/kit/anewAtEachOpening";
import { useLoaded } from "@/kit/useLoaded";
import { useParams } from "@/kit/useParams";
import type { DialogueLine } from "@/data/client/conversation";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { SpokenList } from "../list/SpokenList";
import { openDialogue } from "../list/state";
import { ConversationCard } from "./ConversationCard";
import { SelectCharacterModel } from "./SelectCharacterModel";

const none: DialogueLine[] = [];

/** The dialogue of a section, as a chat. */
export const ConversationListScreen = anewAtEachOpening(function ConversationList() {
  const {
    bookCode = "",
    chapterCode = "",
    contentsCode = "",
  } = useParams<"ConversationList">();
  const { translations } = useTranslate();
  const dialogue = useLoaded(openDialogue, {
    bookCode,
    chapterCode,
    contentsCode,
  });
  const { mainCharacter = "", language = "" } = dialogue.data ?? {};
  const lines = dialogue.data && (dialogue.data.conversationData ?? none);
  const [isChoosingCharacter, setIsChoosingCharacter] = useState(false);

  return (
    <SpokenList
      title={translations["Conversation.ConversationList.Title"]}
      items={{ ...dialogue, data: lines }}
      language={language}
      practice={translations["Conversation.ConversationList.Header.Test"]}
      startPractice={() => setIsChoosingCharacter(true)}
      renderItem={(line) => {
        const { character } = line.data;
        return (
          <ConversationCard
            {...line}
            isMain={character === mainCharacter}
            isContinue={character === lines?.[line.index - 1]?.character}
          />
        );
      }}
    >
      <SelectCharacterModel
        open={isChoosingCharacter}
        onClose={() => setIsChoosingCharacter(false)}
        data={lines ?? []}
      />
    </SpokenList>
  );
});
