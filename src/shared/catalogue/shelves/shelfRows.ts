import type {
  Product,
  ProductCategory,
  ProductSection,
  ProductShelf,
} from "@/data/catalogue";
import { ProductDisplayType } from "../products/productSizes";
import type { DisplayType } from "../products/productSizes";

/** Audio and video stand in a frame, which its first row opens and its last one closes. */
type OnShelf = {
  type: DisplayType;
  columns: number;
  isFirst: boolean;
  isLast: boolean;
};

/** One line of a long list, so that only those on screen are drawn. */
export type ShelfRow =
  | { kind: "category"; titleKey: string }
  | { kind: "topic"; topic: ProductSection["topic"] }
  | ({ kind: "title" | "placeholder"; text: string } & OnShelf)
  | ({
      kind: "products";
      products: Product[];
      /** The first one's place on its shelf, from 0. */
      start: number;
      /** What the shelf holds, for those who are told of a press. */
      shelfType?: string;
    } & OnShelf)
  | { kind: "empty"; section: ProductCategory; item: ProductSection };

type Options = { category?: string; columns?: number; withTopics?: boolean };

export const sectionRows = (sections: ProductSection[], options: Options = {}) =>
  sections.flatMap(({ topic, data }): ShelfRow[] => [
    ...(options.withTopics && hasProducts(data)
      ? [{ kind: "topic" as const, topic }]
      : []),
    ...data.flatMap((shelf) => rowsOfShelf(shelf, options)),
  ]);

const hasProducts = (shelves: ProductShelf[]) =>
  shelves.some(({ list }) => list.length > 0);

function rowsOfShelf(
  { type: shelfType, list, title, placeholder }: ProductShelf,
  { category, columns = 2 }: Options,
): ShelfRow[] {
  if (list.length === 0 && !placeholder) return [];
  const type = displayTypeOf(shelfType, category);
  const edges = { type, columns, isFirst: false, isLast: false };
  const rows: (ShelfRow & OnShelf)[] = [];
  if (title) rows.push({ kind: "title", text: title, ...edges });
  if (list.length === 0 && placeholder) {
    rows.push({ kind: "placeholder", text: placeholder, ...edges });
  }
  for (let start = 0; start < list.length; start += columns) {
    const products = list.slice(start, start + columns);
    rows.push({ kind: "products", products, start, shelfType, ...edges });
  }
  rows[0].isFirst = true;
  rows[rows.length - 1].isLast = true;
  return rows;
}

function displayTypeOf(shelfType?: string, category?: string): DisplayType {
  if (shelfType === "voice") return ProductDisplayType.cd;
  if (shelfType === "video") return ProductDisplayType.video;
  return category === "Favorite.Purchased"
    ? ProductDisplayType.smallPurchased
    : ProductDisplayType.small;
}

/**
 * All categories as one list. When the first category with sections has no products, a message may
 * stand in their place.
 */
export function categoryRows(
  categories: ProductCategory[],
  { columns, withHeaders }: { columns?: number; withHeaders: boolean },
): ShelfRow[] {
  const first = categories.find(({ data }) => data.length > 0);

  return categories.flatMap((section): ShelfRow[] => {
    const { category, data } = section;
    const filled = data.filter((each) => hasProducts(each.data));
    const isEmptyStart = section === first && filled.length === 0;
    return [
      ...(withHeaders ? [{ kind: "category" as const, titleKey: category }] : []),
      ...sectionRows(filled, { category, columns, withTopics: true }),
      ...(isEmptyStart
        ? [{ kind: "empty" as const, section, item: data[data.length - 1] }]
        : []),
    ];
  });
}
