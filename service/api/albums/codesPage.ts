/*
 * Builds an HTML page with a QR code for each album page and each video page. printed gathers
 * titles and code texts, and codesPage draws them all at once; Promise.all keeps their order,
 * whichever is ready first.
 */
import { albums, codeOf } from "../../content/albums/albums";
import { books } from "../../content/catalogue/books";
import { codeOfLesson, lessons } from "../../content/lessons/lessons";
import { qrCode } from "./qrCode";

/** The codes of all pages with sound or a video, to hold before a phone's camera. */
export async function codesPage(): Promise<string> {
  const sections = await Promise.all(
    printed().map(async ({ title, codes }) => {
      const figures = codes.map(async (code) => {
        // The page number is the third part: a code that ends in "KIVTEST000001+AAA+002+1" gives
        // "002".
        const [, , page] = code.split("+");
        return `<figure>${await qrCode(code)}
          <figcaption>第 ${page} 頁</figcaption></figure>`;
      });
      return `<h2>${title}</h2><section>${(await Promise.all(figures)).join("")}</section>`;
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

/**
 * One section for each album, followed by one for each book with videos.
 */
function printed() {
  const titleOf = (serial: string) => books.find(({ code }) => code === serial)?.title;
  const sounds = albums.map((album) => ({
    title: `${titleOf(album.serial)} ${album.letter}`,
    codes: Object.keys(album.pages).map((page) => codeOf(album, page)),
  }));
  const serials = new Set(lessons.map(({ serial }) => serial));
  // Several lessons can share a page and so a code; the inner Set keeps that code from being drawn
  // twice.
  const videos = [...serials].map((serial) => ({
    title: `${titleOf(serial)} 影片`,
    codes: [
      ...new Set(lessons.filter((lesson) => lesson.serial === serial).map(codeOfLesson)),
    ],
  }));
  return [...sounds, ...videos];
}
