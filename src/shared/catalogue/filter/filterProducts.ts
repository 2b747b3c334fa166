import type { FilterSelection } from "@/kit/routes";
import type { Product } from "@/data/catalogue";

/** Anything with the fields that the filter compares. */
type Filterable = Pick<Product, "publish" | "downloadCount"> & { filter?: unknown };

/** The items that meet every condition of the selection, in its order. */
export function filterProducts<Item extends Filterable>(
  list: readonly Item[] | undefined,
  selection: FilterSelection,
): Item[] {
  const { order, ...conditions } = selection;
  const kept = (list ?? []).filter(({ filter }) =>
    // A product that says nothing about itself passes every filter.
    isRecord(filter)
      ? Object.entries(conditions).every(([key, condition]) =>
          matches(filter[key], condition?.data),
        )
      : true,
  );

  switch (order?.data?.[0]) {
    case "latest": {
      const now = Date.now();
      return descending(kept, ({ publish }) =>
        publish ? Date.parse(publish) || 0 : now,
      );
    }
    case "hot":
      return descending(kept, ({ downloadCount }) => downloadCount ?? 0);
    default:
      return kept;
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

function matches(value: unknown, wanted: readonly string[] | undefined): boolean {
  if (!wanted?.length) return true;
  const values: unknown[] = Array.isArray(value) ? value : [value];
  return values.some((each) => wanted.includes(String(each)));
}

const descending = <Item>(list: Item[], sizeOf: (item: Item) => number) =>
  list.sort((a, b) => sizeOf(b) - sizeOf(a));
