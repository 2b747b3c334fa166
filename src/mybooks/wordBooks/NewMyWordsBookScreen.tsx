import { useState } from "react";
import { StyleSheet } from "react-native";
import { languageNames } from "@/data/languageCodes";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { useAppDispatch } from "@/kit/store";
import { FilterSelect2 } from "@/widgets/picker/Select2";
import { constant, type } from "@/widgets/theme";
import { FormPage } from "../shelf/form/FormPage";
import { FormRow, TextRow } from "../shelf/form/FormRow";
import { useRemark } from "../shelf/form/useRemark";
import { useSaving } from "../shelf/form/useSaving";
import { actions } from "./state";

const languages = Object.entries(languageNames).map(([id, name]) => ({ id, name }));

export function NewMyWordsBookScreen() {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const alert = useAlert();
  const remark = useRemark();
  const save = useSaving();
  const [title, setTitle] = useState("");
  const [language, setLanguage] = useState("");

  const add = () => {
    if (!title) return remark(translations["MyWord.NewMyWordsBookScreen.NoName"]);
    if (!language) return remark(translations["MyWord.NewMyWordsBookScreen.NoLanguage"]);
    save((done) => dispatch(actions.addMyWordsBook({ title, language }, done)));
  };

  return (
    <FormPage
      title={translations["MyWord.BookScreen.Title"]}
      heading={translations["MyWord.NewMyWordsBookScreen.NewTitle"]}
      cancelText={translations["MyWord.NewMyWordsBookScreen.Cancel"]}
      saveText={translations["MyWord.NewMyWordsBookScreen.Add"]}
      onSave={() =>
        alert({
          title: translations["Alert.Title.Warn"],
          content: translations["Alert.Content.MyWordBookAlert"],
          confirmPress: add,
        })
      }
    >
      <TextRow
        label={translations["MyWord.NewMyWordsBookScreen.Name"]}
        placeholder={translations["MyWord.NewMyWordsBookScreen.NamePlaceHolder"]}
        value={title}
        onChangeText={setTitle}
      />
      <FormRow label={translations["MyWord.NewMyWordsBookScreen.Language"]}>
        <FilterSelect2
          isSelectSingle
          showSearchBox={false}
          colorTheme="black"
          data={languages}
          title={language || translations["MyWord.NewMyWordsBookScreen.SelectTitle"]}
          popupTitle={translations["MyWord.NewMyWordsBookScreen.SelectTitle"]}
          style={styles.picker}
          selectedTitleStyle={[type.fs18, language !== "" && styles.chosen]}
          onSelect={(_ids, [chosen]) => chosen && setLanguage(chosen.name)}
        />
      </FormRow>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  picker: {
    flex: 1,
    alignSelf: "stretch",
    alignItems: "flex-start",
    paddingHorizontal: 12,
  },
  chosen: { color: constant.BLACK },
});
