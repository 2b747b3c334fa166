import type { FilterSelection } from "@/kit/routes";
import type { Product } from "@/data/catalogue";
import { filterProducts } from "./filterProducts";

const products: Product[] = [
  {
    id: "A",
    publish: "2024-01-10T00:00:00Z",
    downloadCount: 5,
    filter: { topic: "word", tags: ["t1", "t2"] },
  },
  {
    id: "B",
    publish: "2024-03-01T00:00:00Z",
    downloadCount: 50,
    filter: { topic: "word", tags: null },
  },
  { id: "C", publish: "2023-12-01T00:00:00Z", downloadCount: 50 },
  {
    id: "D",
    publish: "2024-02-01T00:00:00Z",
    downloadCount: 7,
    // A service may write a tag of digits as a number.
    filter: { topic: "exam", tags: ["t2", 7 as never] },
  },
];

test.each<[FilterSelection, string]>([
  [{}, "ABCD"],
  [{ order: { data: ["latest"] } }, "BDAC"],
  [{ order: { data: ["hot"] } }, "BCDA"],
  [{ order: { data: [] } }, "ABCD"],
  [{ tags: { data: ["t2"], disabled: true } }, "ACD"],
  [{ tags: { data: ["7"] } }, "CD"],
  [{ tags: { data: [] }, topic: { data: ["word"] } }, "ABC"],
  [{ lang: { data: ["英文"] } }, "C"],
  [{ topic: { data: ["exam", "word"] }, order: { data: ["hot"] } }, "BCDA"],
])("%j leaves %s", (selection, ids) => {
  const kept = filterProducts(products, selection);
  expect(kept.map(({ id }) => id).join("")).toBe(ids);
});
