import type { WordBookRow } from "@/data/Book";
import type { Product, ProductCategory, ProductSection } from "@/data/catalogue";
import type { WordBookGroup } from "@/shared/wordBooks/state";

const purchased = "Favorite.Purchased";

/**
 * The learner's library: the word books on this phone, then the exam and conversation books that
 * the service keeps for the member.
 */
export function getSectionList(
  groups: WordBookGroup[],
  owned: ProductCategory[] | null,
): ProductCategory[] {
  const atService = owned?.find(({ category }) => category === purchased)?.data ?? [];
  const sections = [
    parseWordBookStructure(groups),
    atService.find(({ topic }) => topic.id === "exam"),
    atService.find(({ topic }) => topic.id === "conversation"),
  ];
  return [{ category: purchased, data: sections.filter((section) => section != null) }];
}

function parseWordBookStructure(groups: WordBookGroup[]): ProductSection | null {
  const books = groups.flatMap(({ content }) => content);
  const list = books.filter(({ area }) => area === "word").map(productOf);
  if (list.length === 0) return null;
  return {
    key: 0,
    topic: { id: "word", nameKey: "Homepage.MyCloudScreen.WordZone" },
    data: [{ type: "word", list }],
  };
}

const productOf = (book: WordBookRow): Product => ({
  ...book,
  id: book.code,
  name: book.slogan,
  destination: "word",
  imageUrl: book.image_url,
  downloadCount: book.download_times,
  publish: book.public_date,
  filter: {
    topic: "word",
    tags: book.tag_name?.split(",") ?? [],
    lang: book.language_name,
  },
});
