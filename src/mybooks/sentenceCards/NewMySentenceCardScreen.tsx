import { useState } from "react";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { useAppDispatch } from "@/kit/store";
import { FormPage } from "../shelf/form/FormPage";
import { TextRow } from "../shelf/form/FormRow";
import { useRemark } from "../shelf/form/useRemark";
import { useSaving } from "../shelf/form/useSaving";
import { actions } from "./state";

export function NewMySentenceCardScreen() {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const alert = useAlert();
  const remark = useRemark();
  const save = useSaving();
  const [title, setTitle] = useState("");

  const add = () => {
    if (title) save((done) => dispatch(actions.addMySentencesCard({ title }, done)));
    else remark(translations["Conversation.NewMySentenceCard.NoName.Alert.Content"]);
  };

  return (
    <FormPage
      title={translations["Conversation.Menu.MySentenceCardButton"]}
      heading={translations["Conversation.NewMySentenceCard.Title"]}
      cancelText={translations["MyWord.NewMyWordsBookScreen.Cancel"]}
      saveText={translations["MyWord.NewMyWordsBookScreen.Add"]}
      onSave={() =>
        alert({
          title: translations["Alert.Title.Warn"],
          content: translations["Conversation.NewMySentenceCard.Create.Alert.Content"],
          confirmPress: add,
        })
      }
    >
      <TextRow
        label={translations["Conversation.NewMySentenceCard.Form.Name"]}
        placeholder={translations["Conversation.NewMySentenceCard.Form.NamePlaceHolder"]}
        value={title}
        onChangeText={setTitle}
      />
    </FormPage>
  );
}
