import { fileExists, listFolder, removeFile } from "@/platform/files";
import { appdb, rowsOf } from "../queries";
import {
  albumFolder,
  albumName,
  albumVersions,
  audioFolder,
  bookFolder,
  isSerialNumber,
} from "./albums";
import type { AlbumVersion } from "./albums";
import { mediaColumns } from "./media";
import type { KivListItem } from "./media";

/** The books whose sound is on this phone. */
export async function getAudioData(): Promise<KivListItem[]> {
  const db = appdb();
  const folders = (await fileExists(audioFolder)) ? await listFolder(audioFolder) : [];
  const serials = folders.map(({ name }) => name).filter(isSerialNumber);
  const discs = await Promise.all(serials.map(discsOf));
  const codes = serials.filter((_, index) => discs[index].length > 0);
  return rowsOf<KivListItem>(
    db,
    `SELECT ${mediaColumns("voice")} FROM books
     WHERE code IN (SELECT value FROM json_each(?))`,
    [JSON.stringify(codes)],
  );
}

/** The books whose videos the learner has opened by their codes. */
export async function getVideoData(): Promise<KivListItem[]> {
  return rowsOf<KivListItem>(
    appdb(),
    `SELECT ${mediaColumns("video")} FROM books
     JOIN userdb.mycloud_video_record AS record ON record.code = books.code`,
  );
}

/** The albums of a book that are on this phone. */
export async function discsOf(serialNumber: string): Promise<AlbumVersion[]> {
  const names = (await listFolder(bookFolder(serialNumber))).map(({ name }) => name);
  return albumVersions.filter((version) =>
    names.includes(albumName({ serialNumber, version })),
  );
}

/** Deletes one album of a book, or all that it has. */
export const removeCD = (serialNumber: string, disc: AlbumVersion | "all") =>
  removeFile(
    disc === "all"
      ? bookFolder(serialNumber)
      : albumFolder({ serialNumber, version: disc }),
  );
