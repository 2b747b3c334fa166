import type { ProductCategory, ProductSection, ProductShelf } from "@/data/catalogue";
import { categoryRows, sectionRows } from "./shelfRows";
import type { ShelfRow } from "./shelfRows";

const aShelf = (ids: string, changes: Partial<ProductShelf> = {}): ProductShelf => ({
  list: [...ids].map((id) => ({ id })),
  ...changes,
});

const aSection = (...data: ProductShelf[]): ProductSection => ({
  key: "word",
  topic: { id: "word", name: "單字" },
  data,
});

const aCategory = (...data: ProductSection[]): ProductCategory => ({
  category: "Favorite.Purchased",
  data,
});

const tell = (rows: ShelfRow[]) =>
  rows.map((row) =>
    row.kind === "products" ? row.products.map(({ id }) => id).join("") : row.kind,
  );

test.each<[string, ProductShelf[], string[]]>([
  ["a grid of two columns", [aShelf("abc")], ["topic", "ab", "c"]],
  ["a shelf with a title", [aShelf("a", { title: "新書" })], ["topic", "title", "a"]],
  ["an empty shelf that says so", [aShelf("", { placeholder: "空" })], ["placeholder"]],
  ["an empty shelf", [aShelf("", { title: "新書" })], []],
])("%s", (_name, shelves, rows) => {
  expect(tell(sectionRows([aSection(...shelves)], { withTopics: true }))).toEqual(rows);
});

test("a frame goes around the whole shelf", () => {
  const rows = sectionRows([
    aSection(aShelf("abcde", { type: "voice", title: "CD" }), aShelf("f")),
  ]);
  expect(rows).toMatchObject([
    { type: "cd", isFirst: true, isLast: false },
    { type: "cd", isFirst: false, isLast: false },
    { type: "cd", isFirst: false, isLast: false },
    { type: "cd", isFirst: false, isLast: true, start: 4 },
    { type: "product-small-cell", isFirst: true, isLast: true },
  ]);
});

const empty = aSection(aShelf(""));
const filled = aSection(aShelf("a"));

test.each<[string, ProductCategory[], string[]]>([
  ["empty, then filled", [aCategory(empty), aCategory(filled)], ["empty", "topic", "a"]],
  ["filled, then empty", [aCategory(filled), aCategory(empty)], ["topic", "a"]],
  ["without sections, then empty", [aCategory(), aCategory(empty, empty)], ["empty"]],
])("categories %s", (_name, categories, rows) => {
  expect(tell(categoryRows(categories, { withHeaders: false }))).toEqual(rows);
});
