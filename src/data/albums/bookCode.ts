import { webShopAddress } from "../settings";
import { albumVersions, isSerialNumber } from "./albums";
import type { Album, AlbumVersion } from "./albums";
import type { VideoAlbum } from "../client/bookMedia";

/** A page of a printed book. Without a page number, the album's first one is meant. */
export type BookPage = Album & { page: string };

/** What the code on a page with videos says. The service knows the page by this name. */
export type VideoCode = { serialNumber: string; name: string };

const links = ["http:", "https:"].map((scheme) =>
  webShopAddress.replace(/^https?:/, scheme).concat("/books/download_app#"),
);

/**
 * What a scanned code says, or null when it isn't one of our books' pages. Its parts become folders,
 * keys and requests: nothing else may pass.
 */
export function readBookCode(text: string): BookPage | VideoCode | null {
  if (!links.some((link) => text.includes(link))) return null;
  const parts = partsOf(text);
  const [serialNumber, version, page = "", count = ""] = parts;
  if (!isSerialNumber(serialNumber)) return null;
  if (isVideoAlbum(version)) {
    const isKnown = /^[0-9A-Za-z]{3}$/.test(page) && /^\d{1,3}$/.test(count);
    return isKnown ? { serialNumber, name: parts.slice(0, 4).join("+") } : null;
  }
  if (!isVersion(version)) return null;
  return { serialNumber, version, page: /^[0-9A-Za-z]{3}$/.test(page) ? page : "" };
}

// Four characters stand between the "#" and the serial number.
const partsOf = (text: string) => text.slice(text.indexOf("#") + 5).split("+");

/** What the step log says of a code that was accepted. */
export function describeBookCode(text: string): string {
  const [serialNumber, version, page, count] = partsOf(text);
  const folder = `kiv_book/audio/${serialNumber}/${serialNumber}-${version[1]}`;
  return `folder: ${folder}, page: ${page}, count: ${count}, mode: ${version[2]}`;
}

const isVersion = (text: string | undefined): text is AlbumVersion =>
  albumVersions.includes(text as AlbumVersion);

const isVideoAlbum = (text: string | undefined): text is VideoAlbum =>
  text === "AAZ" || text === "ABZ";
