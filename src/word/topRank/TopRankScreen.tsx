import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { FilterSelection } from "@/kit/routes";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { Filter } from "@/shared/catalogue/filter/Filter";
import { useFilteredResult } from "@/shared/catalogue/filter/useFilteredResult";
import type { FilterList } from "@/shared/catalogue/filter/useFilteredResult";
import { ProductSectionList } from "@/shared/catalogue/shelves/ProductSectionList";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { Colors } from "@/widgets/theme";
import { actions as wordTopRank } from "./state";
import type { WordTopRankState } from "./state";

/** All word books, those downloaded most first. */
export function TopRankScreen() {
  const { isLoading, response } = useRanking();
  const [selected, setSelected] = useSelection();
  const sections = useFilteredResult(selected, response, filterSections);

  return (
    <View style={styles.page}>
      {response?.products && (
        <ProductSectionList
          sections={sections}
          themeColor={Colors.wordTheme}
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            <Filter
              selected={selected}
              onSelect={setSelected}
              themeColor={Colors.wordTheme}
            />
          }
        />
      )}
      <LoadingIndicator show={isLoading} />
    </View>
  );
}

/** Loaded anew at each visit, and forgotten after it. */
function useRanking() {
  const dispatch = useAppDispatch();
  const { langKey } = useTranslate();

  const load = useEffectEvent(() => {
    dispatch(wordTopRank.fetchData({ lang: langKey }));
  });
  useEffect(() => {
    load();
    return () => {
      dispatch(wordTopRank.reset());
    };
  }, [dispatch]);

  return useAppSelector((state) => state.wordTopRank);
}

const words = { disabled: true, data: ["word"] };
const mostDownloaded = { disabled: true, data: ["hot"] };

/** Follows the language chosen in the area's menu. */
function useSelection() {
  const language = useAppSelector((state) => state.wordBook.selectLanguageFilter);
  const [chosen, setChosen] = useState({ language, selected: selectionOf(language) });

  if (chosen.language !== language) {
    setChosen({ language, selected: selectionOf(language, chosen.selected) });
  }
  const setSelected = (selected: FilterSelection) => setChosen({ language, selected });
  return [chosen.selected, setSelected] as const;
}

/** Without a language, what else the learner has chosen is given up too. */
const selectionOf = (
  language: string | null,
  previous?: FilterSelection,
): FilterSelection => ({
  ...(language && { ...previous, lang: { data: [language] } }),
  topic: words,
  order: mostDownloaded,
});

const filterSections = (response: WordTopRankState["response"], filterList: FilterList) =>
  (response?.products ?? []).map((section) => ({
    ...section,
    data: section.data.map((shelf) => ({ ...shelf, list: filterList(shelf.list) })),
  }));

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingBottom: 24 },
});
