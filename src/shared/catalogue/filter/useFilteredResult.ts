import { useMemo } from "react";
import type { FilterSelection } from "@/kit/routes";
import type { Product, ProductCategory, ProductSection } from "@/data/catalogue";
import { filterProducts } from "./filterProducts";

export type FilterList = (list: readonly Product[] | undefined) => Product[];

/**
 * Narrows down the product lists inside a source. `mapSource` says where in the source they are. It
 * should stand outside the component: a new function at each drawing would filter everything again.
 */
export const useFilteredResult = <Source, Result>(
  selection: FilterSelection,
  source: Source,
  mapSource: (source: Source, filterList: FilterList) => Result,
): Result =>
  useMemo(
    () => mapSource(source, (list) => filterProducts(list, selection)),
    [selection, source, mapSource],
  );

/** The `mapSource` of a ranking or of the catalogue. */
export const filterSections = (
  sections: readonly ProductSection[] | null | undefined,
  filterList: FilterList,
): ProductSection[] =>
  (sections ?? []).map((section) => ({
    ...section,
    data: section.data.map((shelf) => ({ ...shelf, list: filterList(shelf.list) })),
  }));

/** The `mapSource` of a learner's library. */
export const filterLibrary = (
  library: readonly ProductCategory[],
  filterList: FilterList,
): ProductCategory[] =>
  library.map((category) => ({
    ...category,
    data: filterSections(category.data, filterList),
  }));
