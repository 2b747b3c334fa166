import type { ContentBook } from "@/data/Book";
import { appdb, rowsOf } from "@/data/queries";

/** Each of its tags ends with a comma. */
export type ShownBook = ContentBook & { tags: string | null };

export type KivBanner = {
  banner_img_url: string;
  banner_url: string;
  wording: string | null;
  destination: string;
};

/** What the editors chose for the new arrivals. */
export async function newArrivals() {
  const [audioBooks, banners, discs, videos] = await Promise.all([
    booksIn("voice_list"),
    bannersOfHome(),
    booksIn("cd_list"),
    booksIn("video_list"),
  ]);
  return { audioBooks, banners, discs, videos };
}

/** The books of one block, in its order. */
const booksIn = async (block: "voice_list" | "cd_list" | "video_list") =>
  rowsOf<ShownBook>(
    appdb(),
    `SELECT books.*, (SELECT GROUP_CONCAT(tag_name || '，', '') FROM book_to_tag
                      WHERE book_code = books.code) AS tags
     FROM kiv_home_page AS chosen JOIN books ON books.code = chosen.book_code
     WHERE chosen.area = ? AND books.area = 'kiv' ORDER BY chosen.position`,
    [block],
  );

const bannersOfHome = async () =>
  rowsOf<KivBanner>(
    appdb(),
    `SELECT banner_img_url, banner_url, wording, destination FROM banner
     WHERE area = 'home' AND active = 1 ORDER BY position`,
  );
