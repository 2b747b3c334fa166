import type { RootState } from "@/kit/store";
import type { AlbumPage } from "@/data/albums/albumPages";
import type { QueuedTrack } from "@/platform/trackQueue/types";

export const selectKiv = (state: RootState) => state.kiv;

const noTracks: QueuedTrack[] = [];

/** The tracks of the page that plays. */
export const selectTracks = ({ kiv: { albums, version, page } }: RootState) =>
  albums[version].find((each) => each.page === page)?.tracks ?? noTracks;

/** The page before or after another one, in the same album. */
export function neighbour(pages: readonly AlbumPage[], page: string, step: 1 | -1) {
  const index = pages.findIndex((each) => each.page === page);
  return index < 0 ? undefined : pages[index + step];
}
