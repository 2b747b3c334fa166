import { mediaProduct } from "@/data/albums/media";
import type { KivListItem } from "@/data/albums/media";
import type { WordBookRow } from "@/data/Book";
import type { Product, ProductCategory, ProductSection } from "@/data/catalogue";
import { translations } from "@/i18n/translations";
import type { WordBookGroup } from "@/shared/wordBooks/state";

const purchased = "Favorite.Purchased";

type OnPhone = {
  wordBooks: WordBookGroup[];
  audio: KivListItem[];
  video: KivListItem[];
};

/**
 * The learner's library: the word books on this phone, the exam and conversation books that the
 * service keeps for the member, and the sound and the videos of printed books on this phone.
 */
export function getSectionList(
  { wordBooks, audio, video }: OnPhone,
  owned: ProductCategory[] | null,
): ProductCategory[] {
  const area = translations["Homepage.MyCloudScreen.KIV"];
  const atService = owned?.find(({ category }) => category === purchased)?.data ?? [];
  const sections = [
    parseWordBookStructure(wordBooks),
    atService.find(({ topic }) => topic.id === "exam"),
    atService.find(({ topic }) => topic.id === "conversation"),
    parseMedia(audio, `${area} - ${translations["Homepage.MyCloudScreen.MyAudio"]}`),
    parseMedia(video, `${area} - ${translations["Homepage.MyCloudScreen.MyVideo"]}`),
  ];
  return [{ category: purchased, data: sections.filter((section) => section != null) }];
}

/** The word books of all languages. */
export const wordProducts = (groups: WordBookGroup[]): Product[] =>
  groups
    .flatMap(({ content }) => content)
    .filter(({ area }) => area === "word")
    .map(productOf);

function parseWordBookStructure(groups: WordBookGroup[]): ProductSection | null {
  const list = wordProducts(groups);
  if (list.length === 0) return null;
  return {
    key: 0,
    topic: { id: "word", nameKey: "Homepage.MyCloudScreen.WordZone" },
    data: [{ type: "word", list }],
  };
}

function parseMedia(items: KivListItem[], name: string): ProductSection | null {
  if (items.length === 0) return null;
  return {
    key: items[0].type,
    topic: { id: "kiv", name },
    data: [{ type: items[0].type, list: items.map(mediaProduct) }],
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
