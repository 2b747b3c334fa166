import { useMemo } from "react";
import type { FilterSelection } from "@/kit/routes";
import type { Product } from "@/data/catalogue";
import { filterProducts } from "./filterProducts";

export type FilterList = (list: readonly Product[] | undefined) => Product[];

/**
 * Narrows down the product lists inside a source. `mapSource` says where they lie; as a function
 * outside the component it spares the work at drawings that change nothing.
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
