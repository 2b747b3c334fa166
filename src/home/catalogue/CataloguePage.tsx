import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Answer } from "@/kit/useLoaded";
import type { ProductSection } from "@/data/catalogue";
import { Filter } from "@/shared/catalogue/filter/Filter";
import {
  filterSections,
  useFilteredResult,
} from "@/shared/catalogue/filter/useFilteredResult";
import { useOpenedFilter } from "@/shared/catalogue/filter/useOpenedFilter";
import { ProductSectionList } from "@/shared/catalogue/shelves/ProductSectionList";
import { Header } from "@/widgets/headers/Header";
import { LoadState } from "@/widgets/LoadState";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { NothingHere } from "@/widgets/NothingHere";
import { Colors } from "@/widgets/theme";

type Props = {
  title: string;
  themeColor?: string;
  /** Without a list, nothing stands below the header. */
  sections: ProductSection[] | undefined;
  answer: Answer<unknown>;
  /** The page is being laid out out of sight. */
  isHidden?: boolean;
  /** What stands above the filter. */
  children?: ReactNode;
};

/** Products by area under the catalogue's filter, which starts as the page was opened. */
export function CataloguePage({
  title,
  themeColor = Colors.themeColor,
  sections,
  answer,
  isHidden = false,
  children,
}: Props) {
  const [selection, setSelection] = useOpenedFilter();
  const shown = useFilteredResult(selection, sections, filterSections);

  return (
    <View style={styles.page}>
      <Header themeColor={themeColor} title={title} />
      <View style={styles.page}>
        {sections && (
          <ProductSectionList
            showSectionHeaders
            whenEmpty={<NothingHere />}
            themeColor={themeColor}
            contentContainerStyle={[styles.list, isHidden && styles.hidden]}
            sections={shown}
            ListHeaderComponent={
              <>
                {children}
                <Filter
                  selected={selection}
                  onSelect={setSelection}
                  themeColor={themeColor}
                  style={styles.filter}
                />
              </>
            }
          />
        )}
        <LoadState of={answer} themeColor={themeColor} />
        <LoadingIndicator show={isHidden} themeColor={themeColor} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  list: { paddingBottom: 15 },
  hidden: { opacity: 0 },
  filter: { marginTop: 20 },
});
