import { webShopAddress } from "../settings";
import { albumVersions } from "./albums";
import type { Album, AlbumVersion } from "./albums";

/** A page of a printed book. Without a page number, the album's first one is meant. */
export type BookPage = Album & { page: string };

const links = ["http:", "https:"].map((scheme) =>
  webShopAddress.replace(/^https?:/, scheme).concat("/books/download_app#"),
);

/**
 * What a scanned code says, or null when it isn't one of our books' pages. Its parts become folders,
 * keys and requests: nothing else may pass.
 */
export function readBookCode(text: string): BookPage | null {
  if (!links.some((link) => text.includes(link))) return null;
  // Four characters stand between the sign and the book.
  const [serialNumber, version, page = ""] = text.slice(text.indexOf("#") + 5).split("+");
  if (!/^[0-9A-Za-z_-]{13}$/.test(serialNumber) || !isVersion(version)) return null;
  return { serialNumber, version, page: /^[0-9A-Za-z]{3}$/.test(page) ? page : "" };
}

const isVersion = (text: string | undefined): text is AlbumVersion =>
  albumVersions.includes(text as AlbumVersion);
