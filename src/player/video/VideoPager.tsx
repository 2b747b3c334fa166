import type { KivVideoEntry, VideoAlbum } from "@/data/client/bookMedia";
import { neighbour } from "../pages/findPage";
import { PageBar } from "../pages/PageBar";
import type { BookVideos } from "./state";

type Props = BookVideos & { onChoose: (video: KivVideoEntry) => void };

/** The pages of the book's videos. Each begins with its first one. */
export function VideoPager({ book, albums, currentVideo, onChoose }: Props) {
  const { version, page } = currentVideo;

  const setCurrentByPage = (album: VideoAlbum, chosen?: string) => {
    const found = albums[album].find((each) => each.page === chosen);
    if (found) onChoose(found.videos[0]);
  };
  const adjustPage = (step: 1 | -1) =>
    setCurrentByPage(version, neighbour(albums[version], page, step)?.page);

  return (
    <PageBar
      albums={[
        { version: "AAZ", name: book?.sub_title_a, pages: albums.AAZ },
        { version: "ABZ", name: book?.sub_title_b, pages: albums.ABZ },
      ]}
      version={version}
      page={page}
      onPreviousPage={() => adjustPage(-1)}
      onNextPage={() => adjustPage(1)}
      onSetPage={setCurrentByPage}
    />
  );
}
