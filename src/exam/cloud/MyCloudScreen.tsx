import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { FilterSelection } from "@/kit/routes";
import type { ProductCategory } from "@/data/catalogue";
import { Filter } from "@/shared/catalogue/filter/Filter";
import {
  filterLibrary,
  useFilteredResult,
} from "@/shared/catalogue/filter/useFilteredResult";
import { CategoryProductSectionList } from "@/shared/catalogue/shelves/ProductSectionList";
import { useMyCloud } from "@/shared/myCloud/useMyCloud";
import { LoadFailed } from "@/widgets/LoadFailed";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { NothingHere } from "@/widgets/NothingHere";

const exams: FilterSelection = { topic: { disabled: true, data: ["exam"] } };
const nothing: ProductCategory[] = [];

/** The exam books that the learner owns. */
export function MyCloudScreen() {
  const { data: library, status, load } = useMyCloud();
  const [selected, setSelected] = useState(exams);
  const shown = useFilteredResult(selected, library ?? nothing, filterLibrary);

  return (
    <View style={styles.page}>
      <CategoryProductSectionList
        showCategoryHeader={false}
        sections={shown}
        whenEmpty={
          library ? (
            <NothingHere />
          ) : status === "failed" ? (
            <LoadFailed onRetry={load} />
          ) : null
        }
        contentContainerStyle={styles.list}
        ListHeaderComponent={<Filter selected={selected} onSelect={setSelected} />}
      />
      <LoadingIndicator show={status === "loading" && !library} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingBottom: 15 },
});
