import { albums, codeOf, nameOf } from "../../content/albums/albums";
import { books } from "../../content/catalogue/books";
import { qrCode } from "./qrCode";

/** The codes of all pages with sound, to hold before a phone's camera. */
export async function codesPage(): Promise<string> {
  const sections = await Promise.all(
    albums.map(async (album) => {
      const codes = await Promise.all(
        Object.keys(album.pages).map(async (page) => {
          const svg = await qrCode(codeOf(album, page));
          return `<figure id="${nameOf(album)}-${page}">${svg}<figcaption>第 ${page} 頁</figcaption></figure>`;
        }),
      );
      const book = books.find(({ code }) => code === album.serial);
      return `<h2>${book?.title} ${album.letter}</h2><section>${codes.join("")}</section>`;
    }),
  );
  return `<!doctype html>
  <html lang="zh-Hant">
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width">
    <title>書頁條碼</title>
    <link rel="icon" href="data:,">
    <style>
      body { font: 16px/1.6 system-ui, sans-serif; color: #333; margin: 24px; }
      section { display: flex; flex-wrap: wrap; gap: 48px; }
      figure { margin: 0; width: 220px; text-align: center; }
      svg { width: 100%; height: auto; }
    </style>
    <h1>書頁條碼</h1>
    ${sections.join("")}
  </html>`;
}
