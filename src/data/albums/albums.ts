import { externalFolder, fileExists, listFolder } from "@/platform/files";

/** A printed book has up to three albums of sound. The second letter tells them apart. */
export const albumVersions = ["AAA", "ABA", "ACA"] as const;
export type AlbumVersion = (typeof albumVersions)[number];

export type Album = { serialNumber: string; version: AlbumVersion };

/** Holds all sound that was downloaded. */
export const albumsRoot = `${externalFolder}/kiv_book`;

/** One folder for each book with sound on this phone. */
export const audioFolder = `${albumsRoot}/audio`;

export const letterOf = (version: AlbumVersion) => version[1] as "A" | "B" | "C";

type AlbumNames = {
  sub_title_a?: string | null;
  sub_title_b?: string | null;
  sub_title_c?: string | null;
};

/** What the publisher calls an album. A book's only album may have no name of its own. */
export const albumTitle = (book: AlbumNames, version: AlbumVersion) =>
  ({ A: book.sub_title_a, B: book.sub_title_b, C: book.sub_title_c })[letterOf(version)];

/** The name of an album's folder, on the phone and in its zip. */
export const albumName = ({ serialNumber, version }: Album) =>
  `${serialNumber}-${letterOf(version)}`;

/** Serial numbers become parts of paths, keys and requests, so no other text may pass as one. */
export const isSerialNumber = (text: string) => /^[0-9A-Za-z_-]{13}$/.test(text);

/** The folder of a book's albums. An empty text, for one, would lead to the folder of all books. */
export function bookFolder(serialNumber: string): string {
  if (!isSerialNumber(serialNumber)) throw new Error("This is no serial number");
  return `${audioFolder}/${serialNumber}`;
}

export const albumFolder = (album: Album) =>
  `${bookFolder(album.serialNumber)}/${albumName(album)}`;

export const arrivingFolder = `${albumsRoot}/arriving`;

/** A file that is there while an album is being moved in, and its folder may lack tracks. */
export const arrivalMark = (album: Album) => `${arrivingFolder}/${albumName(album)}`;

const trackName =
  /^([0-9A-Za-z_-]{13})\+(A[ABC]A)\+([0-9A-Za-z]{3})\+([0-9A-Za-z]{2})\.mp3$/;

/** The page and the number of a track by its file's name; null for any other file. */
export function readTrackName(name: string, { serialNumber, version }: Album) {
  const [, serial, album, page, track] = trackName.exec(name) ?? [];
  return serial === serialNumber && album === version ? { page, track } : null;
}

/** The names of an album's tracks, in order. None when the album isn't on the phone, or not whole. */
export async function trackFiles(album: Album): Promise<string[]> {
  const folder = albumFolder(album);
  if (!(await fileExists(folder)) || (await fileExists(arrivalMark(album)))) return [];
  const names = (await listFolder(folder)).map(({ name }) => name);
  return names.filter((name) => readTrackName(name, album)).sort();
}
