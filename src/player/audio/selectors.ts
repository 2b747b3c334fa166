import type { RootState } from "@/kit/store";
import type { QueuedTrack } from "@/platform/trackQueue/types";

export const selectKiv = (state: RootState) => state.kiv;

const noTracks: QueuedTrack[] = [];

/** The tracks of the page that plays. */
export const selectTracks = ({ kiv: { albums, version, page } }: RootState) =>
  albums[version].find((each) => each.page === page)?.tracks ?? noTracks;
