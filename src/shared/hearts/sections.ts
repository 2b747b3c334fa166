import areaTopics from "@/data/areaTopics";
import type { Product, ProductCategory } from "@/data/catalogue";
import { favoriteTypes } from "./Favorite";
import type { FavoriteBook } from "./Favorite";

const areas = ["word", "exam", "kiv", "conversation"] as const;

/** Marked books as the catalogue shows them: by area, and there by what of them is marked. */
export function favoriteSections(books: FavoriteBook[]): ProductCategory[] {
  const data = areas.map((area) => {
    const shelved = books.filter((book) => areaOf(book) === area);
    const shelves = favoriteTypes.map((type) => ({
      type,
      list: shelved.filter((book) => book.type === type).map(toProduct),
    }));
    return { key: area, topic: areaTopics[area], data: shelves };
  });
  return [{ category: "", data }];
}

/** A book with sound may be marked for its conversations. */
const areaOf = ({ area, type }: FavoriteBook) =>
  area === "kiv" && type === "conversation" ? "conversation" : area;

function toProduct(book: FavoriteBook): Product {
  const { type } = book;
  const cover = book.image_url?.split("|")[0];
  const count = type === "video" ? book.video_download_times : book.voice_download_times;

  return {
    id: book.code,
    destination: type,
    name: book.slogan ?? undefined,
    imageUrl: (type === "voice" && book.voice_img_url) || cover,
    video_text: book.slogan ?? undefined,
    video_cover_image: book.video_img_url ?? undefined,
    author: book.author ?? undefined,
    html: book.html_content ?? undefined,
    language_code: book.language_code ?? undefined,
    filter: {
      topic: book.area,
      tags: book.tags?.split(",") ?? [],
      lang: book.language_name,
    },
    publish: book.public_date ?? undefined,
    downloadCount: count,
    note: count === null ? undefined : `${count}次下載`,
  };
}
