import { StyleSheet, View } from "react-native";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { languageCodes, languageTags } from "@/data/languageCodes";
import { Press } from "@/widgets/Press";
import { constant } from "@/widgets/theme";
import { ExamText } from "../../ExamText";
import { actions } from "../../taking/state";
import { themeConfig } from "../../themeConfig";
import type { PageProps } from "../pages";
import { useSubQuestion } from "../set/useSubQuestion";
import { ClozeArticle } from "./ClozeArticle";

/** A text with blanks. A press on one opens the answer sheet there. */
export function ItemSix({ question: { article } }: PageProps<"6">) {
  const dispatch = useAppDispatch();
  const languageCode = useAppSelector(
    (state) => state.examArea.examSettings.languageCode,
  );
  const { show } = useSubQuestion();

  const openSheet = (blank: number) => {
    show(blank);
    dispatch(actions.updateState({ itemSixDragViewShow: true }));
  };

  return (
    <View style={styles.box}>
      {languageCode === languageCodes.LANGUAGE_CODE_JAPAN ? (
        <Press onPress={() => openSheet(0)}>
          <ExamText
            text={article}
            languageCode={languageCode}
            look={themeConfig.articleText}
          />
        </Press>
      ) : (
        <ClozeArticle
          article={article}
          lang={languageTags[languageCode]}
          startSeparator="【"
          endSeparator="】"
          onPress={openSheet}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginVertical: 12,
    marginHorizontal: 20,
    padding: 12,
    borderWidth: 0.5,
    borderColor: constant.LAYER_THREE_BLUE,
  },
});
