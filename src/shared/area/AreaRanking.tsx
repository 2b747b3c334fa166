import { useState } from "react";
import { StyleSheet } from "react-native";
import type { Action } from "redux";
import type { Source } from "@/kit/loaded";
import type { FilterSelection } from "@/kit/routes";
import { useLoaded } from "@/kit/useLoaded";
import type { Product, ProductSection } from "@/data/catalogue";
import type { LearningArea } from "@/data/LearningRecord";
import type { LangKey } from "@/i18n/languages";
import { LoadState } from "@/widgets/LoadState";
import { NothingHere } from "@/widgets/NothingHere";
import { Colors } from "@/widgets/theme";
import { Filter } from "../catalogue/filter/Filter";
import { filterSections, useFilteredResult } from "../catalogue/filter/useFilteredResult";
import { ProductSectionList } from "../catalogue/shelves/ProductSectionList";
import { useForgetting } from "./useForgetting";

type Props = {
  area: LearningArea;
  themeColor?: string;
  /** Forgotten after each visit. */
  ranking: Source<{ lang: LangKey }, { products?: ProductSection[] }>;
  forget: () => Action;
  /** A study language chosen in the area's menu. The filter follows it. */
  language?: string | null;
  /** Runs in the place of what a product leads to. */
  onPressOverride?: (product: Product) => void;
};

/** The books of a learning area, those downloaded most first. */
export function AreaRanking({
  area,
  themeColor = Colors.wordTheme,
  ranking,
  forget,
  language = null,
  onPressOverride,
}: Props) {
  const [selected, setSelected] = useSelection(area, language);
  const answer = useLoaded(ranking, {});
  const sections = useFilteredResult(selected, answer.data?.products, filterSections);

  useForgetting(forget);

  return (
    <ProductSectionList
      sections={sections}
      whenEmpty={
        answer.data ? (
          <NothingHere />
        ) : (
          <LoadState of={answer} themeColor={themeColor} loadingStyle={styles.loading} />
        )
      }
      themeColor={themeColor}
      contentContainerStyle={styles.list}
      onPressOverride={onPressOverride}
      ListHeaderComponent={
        <Filter selected={selected} onSelect={setSelected} themeColor={themeColor} />
      }
    />
  );
}

function useSelection(area: LearningArea, language: string | null) {
  const [chosen, setChosen] = useState({
    language,
    selected: selectionOf(area, language),
  });

  if (chosen.language !== language) {
    setChosen({ language, selected: selectionOf(area, language, chosen.selected) });
  }
  const setSelected = (selected: FilterSelection) => setChosen({ language, selected });
  return [chosen.selected, setSelected] as const;
}

/** Without a language, what else the learner has chosen is given up too. */
const selectionOf = (
  area: LearningArea,
  language: string | null,
  previous?: FilterSelection,
): FilterSelection => ({
  ...(language && { ...previous, lang: { data: [language] } }),
  topic: { disabled: true, data: [area] },
  order: { disabled: true, data: ["hot"] },
});

const styles = StyleSheet.create({
  list: { paddingBottom: 24 },
  loading: { height: 200 },
});
