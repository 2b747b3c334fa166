import { Book } from "../Book";
import { getDownloadTime, setDownloadTime } from "../storageHelper";
import { albumVersions, trackFiles } from "./albums";
import type { Album, AlbumVersion } from "./albums";

const keyOf = ({ serialNumber, version }: Album) => `${serialNumber}-${version}`;

/** From now on, only recordings newer than this moment count as updates. */
export const storeDownloadTime = (album: Album) =>
  setDownloadTime(keyOf(album), String(Date.now()));

/**
 * The book's albums on this phone that were downloaded before they were last recorded. The time of
 * a download says nothing of whether the album is still there: it stays when the album is deleted.
 */
export async function outdatedAlbums(serialNumber: string): Promise<AlbumVersion[]> {
  const book = await Book.book(serialNumber);
  if (!book) return [];
  const recorded = {
    AAA: book.lastUpdateTimeVoice_A,
    ABA: book.lastUpdateTimeVoice_B,
    ACA: book.lastUpdateTimeVoice_C,
  };
  const outdated: AlbumVersion[] = [];
  for (const version of albumVersions) {
    const album = { serialNumber, version };
    const downloaded = await getDownloadTime(keyOf(album));
    // A missing time becomes NaN, with which every comparison is false.
    const isOld = parseInt(recorded[version] ?? "") > parseInt(downloaded ?? "");
    if (isOld && (await trackFiles(album)).length > 0) outdated.push(version);
  }
  return outdated;
}
