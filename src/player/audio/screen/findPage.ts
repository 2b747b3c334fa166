import type { AlbumPage } from "@/data/albums/albumPages";

/** The page that a typed number means: 5, 05 and 005 are the same. */
export function findPage(pages: readonly AlbumPage[], typed: string) {
  const number = typed.trim();
  return pages.find(({ page }) => number !== "" && page === number.padStart(3, "0"));
}
