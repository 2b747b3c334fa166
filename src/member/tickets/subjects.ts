import { audioFolder } from "@/data/albums/albums";
import { appdb, rowsOf } from "@/data/queries";
import { listFolder } from "@/platform/files";

/** The titles of the books whose videos or sound the member has: what they may ask about. */
export async function getBookData(): Promise<string[]> {
  // Without any album on the phone there is no such folder.
  const albums = await listFolder(audioFolder).catch(() => []);
  const books = await rowsOf<{ slogan: string }>(
    appdb(),
    `SELECT slogan FROM books WHERE code IN (
       SELECT code FROM userdb.mycloud_video_record UNION SELECT value FROM json_each(?))`,
    [JSON.stringify(albums.map(({ name }) => name))],
  );
  return books.map(({ slogan }) => slogan);
}
