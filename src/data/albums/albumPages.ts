import type { QueuedTrack } from "@/platform/trackQueue/types";
import type { ContentBook } from "../Book";
import { albumFolder, albumVersions, readTrackName, trackFiles } from "./albums";
import type { Album, AlbumVersion } from "./albums";

export type AlbumPage = {
  /** Three characters. */
  page: string;
  tracks: QueuedTrack[];
};
/** The pages of each album, in order; none of an album that isn't on the phone. */
export type AlbumPages = Record<AlbumVersion, AlbumPage[]>;

export const noPages: AlbumPages = { AAA: [], ABA: [], ACA: [] };

type TrackBook = Pick<ContentBook, "slogan" | "voice_img_url"> | null;

export async function readAlbumPages(
  serialNumber: string,
  book: TrackBook,
): Promise<AlbumPages> {
  const albums = albumVersions.map(async (version) => {
    const album = { serialNumber, version };
    return [version, pagesOf(await trackFiles(album), album, book)] as const;
  });
  return { ...noPages, ...Object.fromEntries(await Promise.all(albums)) };
}

/** The names come in order. */
export function pagesOf(names: string[], album: Album, book: TrackBook): AlbumPage[] {
  const pages: AlbumPage[] = [];
  for (const name of names) {
    const found = readTrackName(name, album);
    if (!found) continue;
    const { page, track } = found;
    if (pages.at(-1)?.page !== page) pages.push({ page, tracks: [] });
    pages.at(-1)?.tracks.push({
      id: `${album.version}+${page}+${track}`,
      path: `${albumFolder(album)}/${name}`,
      title: `${page}-${track}`,
      artist: book?.slogan ?? undefined,
      artwork: book?.voice_img_url ?? undefined,
    });
  }
  return pages;
}
