import { useTranslate } from "@/i18n/LocalizationProvider";
import { goTo } from "@/kit/navigation";
import { useAppDispatch } from "@/kit/store";
import { ShelfPage } from "../shelf/ShelfPage";
import { actions, source } from "./state";

export function MySentenceCardScreen() {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();

  return (
    <ShelfPage
      title={translations["Conversation.Menu.MySentenceCardButton"]}
      heading={translations["Conversation.MySentenceCard.Title"]}
      newTitle={translations["Conversation.MySentenceCard.Create"]}
      shelf={source}
      onOpen={(card) => goTo("MySentence", { card })}
      onNew={() => goTo("NewMySentenceCard")}
      onDelete={({ id }) => dispatch(actions.deleteMySentenceCard(id))}
    />
  );
}
