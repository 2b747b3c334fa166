import { useState } from "react";
import { StyleSheet } from "react-native";
import { languageNames } from "@/data/languageCodes";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAppDispatch } from "@/kit/store";
import { FilterSelect2 } from "@/widgets/picker/Select2";
import { constant, type } from "@/widgets/theme";
import { FormRow } from "../shelf/form/FormRow";
import { NewBookPage } from "../shelf/form/NewBookPage";
import { actions } from "./state";

const languages = Object.entries(languageNames).map(([id, name]) => ({ id, name }));

export function NewMyWordsBookScreen() {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const [language, setLanguage] = useState("");

  const findFault = (title: string) => {
    if (!title) return translations["MyWord.NewMyWordsBookScreen.NoName"];
    return language ? null : translations["MyWord.NewMyWordsBookScreen.NoLanguage"];
  };

  return (
    <NewBookPage
      title={translations["MyWord.BookScreen.Title"]}
      heading={translations["MyWord.NewMyWordsBookScreen.NewTitle"]}
      nameLabel={translations["MyWord.NewMyWordsBookScreen.Name"]}
      namePlaceholder={translations["MyWord.NewMyWordsBookScreen.NamePlaceHolder"]}
      question={translations["Alert.Content.MyWordBookAlert"]}
      findFault={findFault}
      add={(title, done) => dispatch(actions.addMyWordsBook({ title, language }, done))}
    >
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
    </NewBookPage>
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
