import type { KivListItem } from "@/data/albums/media";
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

const aMedium = (type: "voice" | "video"): KivListItem => ({
  code: "KIVTEST000001",
  type,
  slogan: "Sounds",
  download_times: 3,
  public_date: "2026-12-01",
  voice_img_url: "disc.jpg",
  video_img_url: "still.jpg",
  sub_title_a: "A",
  sub_title_b: null,
  sub_title_c: null,
});
const nothing = { wordBooks: [], audio: [], video: [] };

const topics = (library: ProductCategory[]) =>
  library[0].data.map(({ topic }) => topic.id);

test("the areas stand in one order, whatever the service's is; what is empty is left out", () => {
  const wordBooks = [{ title: "英文", content: [aBook({})] }];
  const atService = owned("conversation", "kiv", "exam");
  const [audio, video] = [[aMedium("voice")], [aMedium("video")]];
  const library = getSectionList({ wordBooks, audio, video }, atService);
  expect(topics(library)).toEqual(["word", "exam", "conversation", "kiv", "kiv"]);
  expect(library[0].data[3].topic.name).toBe("KIV 隨書影音 - 我的音檔");
  expect(topics(getSectionList({ ...nothing, wordBooks }, null))).toEqual(["word"]);
  const groups = [{ title: "英文", content: [] }];
  expect(topics(getSectionList({ ...nothing, wordBooks: groups }, []))).toEqual([]);
});

test("a word book is found by its tags and its language, if it has any", () => {
  const content = [aBook({ tag_name: "生活,旅行", language_name: "英文" }), aBook({})];
  const [category] = getSectionList(
    { ...nothing, wordBooks: [{ title: "英文", content }] },
    null,
  );
  expect(category.data[0].data[0].list.map(({ filter }) => filter)).toEqual([
    { topic: "word", tags: ["生活", "旅行"], lang: "英文" },
    { topic: "word", tags: [], lang: undefined },
  ]);
});
