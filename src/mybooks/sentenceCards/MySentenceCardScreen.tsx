import { useCallback } from "react";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { goTo } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { ShelfPage } from "../shelf/ShelfPage";
import { actions } from "./state";

export function MySentenceCardScreen() {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();

  return (
    <ShelfPage
      title={translations["Conversation.Menu.MySentenceCardButton"]}
      heading={translations["Conversation.MySentenceCard.Title"]}
      newTitle={translations["Conversation.MySentenceCard.Create"]}
      shelf={useAppSelector((state) => state.mySentenceCard)}
      load={useCallback(() => void dispatch(actions.fetchMySentenceCards()), [dispatch])}
      onOpen={(card) => goTo("MySentence", { card })}
      onNew={() => goTo("NewMySentenceCard")}
      onDelete={({ id }) => dispatch(actions.deleteMySentenceCard(id))}
    />
  );
}
