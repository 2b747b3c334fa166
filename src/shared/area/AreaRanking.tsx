import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet } from "react-native";
import type { Action } from "redux";
import type { FilterSelection } from "@/kit/routes";
import { useAppDispatch } from "@/kit/store";
import { useLoadInFront } from "@/kit/useLoadInFront";
import type { Product, ProductSection } from "@/data/catalogue";
import type { LearningArea } from "@/data/LearningRecord";
import type { LangKey } from "@/i18n/languages";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { LoadFailed } from "@/widgets/LoadFailed";
import { Colors } from "@/widgets/theme";
import { Filter } from "../catalogue/filter/Filter";
import { filterSections, useFilteredResult } from "../catalogue/filter/useFilteredResult";
import { ProductSectionList } from "../catalogue/shelves/ProductSectionList";

type Props = {
  area: LearningArea;
  themeColor?: string;
  /** Loaded anew at each visit, and forgotten after it. */
  load: (request: { lang: LangKey }) => Action;
  forget: () => Action;
  products: ProductSection[] | undefined;
  isLoading: boolean;
  /** A study language chosen in the area's menu. The filter follows it. */
  language?: string | null;
  /** Runs in the place of what a product leads to. */
  onPressOverride?: (product: Product) => void;
};

/** The books of a learning area, those downloaded most first. */
export function AreaRanking({
  area,
  themeColor = Colors.wordTheme,
  load,
  forget,
  products,
  isLoading,
  language = null,
  onPressOverride,
}: Props) {
  const [selected, setSelected] = useSelection(area, language);
  const sections = useFilteredResult(selected, products, filterSections);

  const { ask, isAsked } = useVisit({ load, forget, isMissing: !products && !isLoading });
  const hasFailed = isAsked && !products && !isLoading;

  return (
    <ProductSectionList
      sections={sections}
      tellsNothing={products !== undefined}
      isContentLoading={isLoading}
      themeColor={themeColor}
      contentContainerStyle={styles.list}
      onPressOverride={onPressOverride}
      ListHeaderComponent={
        <>
          <Filter selected={selected} onSelect={setSelected} themeColor={themeColor} />
          {hasFailed && <LoadFailed themeColor={themeColor} onRetry={ask} />}
        </>
      }
    />
  );
}

type Visit = Pick<Props, "load" | "forget"> & { isMissing: boolean };

function useVisit({ load, forget, isMissing }: Visit) {
  const dispatch = useAppDispatch();
  const { langKey } = useTranslate();
  // Before, nothing is missing yet.
  const [isAsked, setIsAsked] = useState(false);

  const ask = () => {
    dispatch(load({ lang: langKey }));
    setIsAsked(true);
  };
  useLoadInFront(ask, langKey, isMissing);

  const leave = useEffectEvent(() => {
    dispatch(forget());
  });
  useEffect(() => () => leave(), []);

  return { ask, isAsked };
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

const styles = StyleSheet.create({ list: { paddingBottom: 24 } });
