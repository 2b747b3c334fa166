import type { WordBookRow } from "@/data/Book";
import type { ProductCategory, ProductSection } from "@/data/catalogue";
import { getSectionList } from "./library";

const aBook = (changes: Partial<WordBookRow>): WordBookRow => ({
  code: "W1",
  area: "word",
  image_url: "",
  download_times: null,
  slogan: "Words",
  author: "",
  description: "",
  html_content: "",
  tag_name: null,
  ...changes,
});

const owned = (...areas: ProductSection["topic"]["id"][]): ProductCategory[] => [
  { category: "Favorite.Purchased", data: areas.map(sectionOf) },
];
const sectionOf = (id: ProductSection["topic"]["id"]) => ({
  key: id,
  topic: { id },
  data: [],
});

const topics = (library: ProductCategory[]) =>
  library[0].data.map(({ topic }) => topic.id);

test("words come first, then exams and conversations, whatever the service's order", () => {
  const words = [{ title: "英文", content: [aBook({})] }];
  const atService = owned("conversation", "kiv", "exam");
  expect(topics(getSectionList(words, atService))).toEqual([
    "word",
    "exam",
    "conversation",
  ]);
  expect(topics(getSectionList(words, null))).toEqual(["word"]);
  expect(topics(getSectionList([{ title: "英文", content: [] }], []))).toEqual([]);
});

test("a word book is found by its tags and its language, if it has any", () => {
  const content = [aBook({ tag_name: "生活,旅行", language_name: "英文" }), aBook({})];
  const [category] = getSectionList([{ title: "英文", content }], null);
  expect(category.data[0].data[0].list.map(({ filter }) => filter)).toEqual([
    { topic: "word", tags: ["生活", "旅行"], lang: "英文" },
    { topic: "word", tags: [], lang: undefined },
  ]);
});
