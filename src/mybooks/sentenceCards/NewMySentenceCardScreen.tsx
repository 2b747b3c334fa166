import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAppDispatch } from "@/kit/store";
import { NewBookPage } from "../shelf/form/NewBookPage";
import { actions } from "./state";

export function NewMySentenceCardScreen() {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();

  return (
    <NewBookPage
      title={translations["Conversation.Menu.MySentenceCardButton"]}
      heading={translations["Conversation.NewMySentenceCard.Title"]}
      nameLabel={translations["Conversation.NewMySentenceCard.Form.Name"]}
      namePlaceholder={
        translations["Conversation.NewMySentenceCard.Form.NamePlaceHolder"]
      }
      question={translations["Conversation.NewMySentenceCard.Create.Alert.Content"]}
      findFault={(title) =>
        title ? null : translations["Conversation.NewMySentenceCard.NoName.Alert.Content"]
      }
      add={(title, done) => dispatch(actions.addMySentencesCard({ title }, done))}
    />
  );
}
