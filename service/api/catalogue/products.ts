/*
 * Joins the books, their table rows, translated titles and stored download counts into the
 * products that the app receives. catalogueIn reads the counts once and returns functions that
 * share them, so a catalogue is a snapshot meant for one answer. Callers pass a test on the book
 * and get products, either as a flat list or grouped into sections and shelves, with books that
 * are not out yet left aside.
 */
import { addressesAt } from "../../content/catalogue/addresses";
import { bookRows, books, type Book } from "../../content/catalogue/books";
import type { Area, BookRow } from "../../content/catalogue/tables";
import {
  areaNames,
  bookTitles,
  phrases,
  type Language,
} from "../../content/catalogue/translations";
import { day } from "../../content/day";
import { settings } from "../../settings";
import type { Store } from "../../store";

export const addresses = addressesAt(settings.origin);

export type Product = {
  id: string;
  code: string;
  name: string;
  author: string;
  imageUrl: string;
  html: string;
  destination: "word" | "exam" | "conversation" | "kiv_book";
  note: string;
  downloadCount: number;
  publish: string;
  language_code: number;
  filter: { topic: Area; tags: string[]; lang: string };
  video_text?: string;
  video_cover_image?: string;
};

type Shelf = {
  type: "word" | "exam" | "conversation" | "voice" | "video";
  title?: string;
  placeholder?: string;
  list: Product[];
};

export type Section = {
  key: string;
  topic: { id: Area; name: string };
  data: Shelf[];
};

/**
 * Built once on loading and keyed by code, so that making a product needs no search through the
 * rows.
 */
const rows = new Map(
  bookRows(addresses, () => undefined).map((row) => [row.code, row] as const),
);

/** The catalogue as the app shows it, in one interface language. */
export function catalogueIn(language: Language, store: Store) {
  const counted = new Map(
    store
      .rows<{ book_code: string; count: number }>("SELECT * FROM book_downloads")
      .map(({ book_code, count }) => [book_code, count]),
  );

  const productOf = (book: Book): Product => {
    const row = rows.get(book.code) as BookRow;
    // The stored count comes on top of the book's own starting number: 120 and a stored 3 give
    // 123, and a book without a stored row stays at 120.
    const downloadCount = book.downloads + (counted.get(book.code) ?? 0);
    return {
      id: book.code,
      code: book.code,
      name: bookTitles[book.code]?.[language] ?? book.title,
      author: row.author,
      imageUrl: row.voice_img_url ?? row.image_url.split("|")[0],
      html: row.html_content,
      destination: book.area === "kiv" ? "kiv_book" : book.area,
      note: phrases.downloads[language].replace("{0}", String(downloadCount)),
      downloadCount,
      publish: `${book.published}T00:00:00+08:00`,
      language_code: row.language_code,
      filter: { topic: book.area, tags: book.tags, lang: book.language },
    };
  };

  // Dates are compared as text, which matches their order in time as long as both sides are padded
  // and run from year to day. A book is out from its publishing day on.
  const isOut = ({ hidden, published }: Book) => !hidden && published <= day(0, "-");

  const products = (isWanted: (book: Book) => boolean): Product[] =>
    books.filter((book) => isOut(book) && isWanted(book)).map(productOf);

  // Filters the same books once more for those with a sample video, so each product here also
  // stands in the voice shelf. The video shelf stays even when this list is empty.
  const videos = (isWanted: (book: Book) => boolean): Product[] =>
    products((book) => Boolean(book.sampleVideo) && isWanted(book)).map((product) => ({
      ...product,
      video_text: product.name,
      video_cover_image: rows.get(product.code)?.video_img_url,
    }));

  return {
    products,
    topicOf: (area: Area) => ({ id: area, name: areaNames[area][language] }),

    /** The wanted books by area; areas without any are left out. */
    sections(isWanted: (book: Book) => boolean = () => true): Section[] {
      const inArea = (area: Area) => (book: Book) => book.area === area && isWanted(book);
      // This order decides the order of the sections in each answer.
      const areas: Area[] = ["word", "exam", "conversation", "kiv"];
      return areas.flatMap((area) => {
        const list = products(inArea(area));
        if (list.length === 0) return [];
        const data: Shelf[] =
          area === "kiv"
            ? [
                { type: "voice", list },
                { type: "video", list: videos(inArea(area)) },
              ]
            : [{ type: area, list }];
        // Because of "this", sections has to be called on the catalogue itself and cannot be taken
        // off it.
        return [{ key: area, topic: this.topicOf(area), data }];
      });
    },
  };
}

export type Catalogue = ReturnType<typeof catalogueIn>;

/**
 * Sorts a copy, as sort would reorder the caller's list. All dates end in the same time and
 * offset, so comparing the text compares the days.
 */
export const newestFirst = (products: Product[]) =>
  [...products].sort((a, b) => b.publish.localeCompare(a.publish));

export const mostWantedFirst = (products: Product[]) =>
  [...products].sort((a, b) => b.downloadCount - a.downloadCount);
