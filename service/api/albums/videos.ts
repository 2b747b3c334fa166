/*
 * Finds the videos of a printed book, either the one that a code names or the whole list with a
 * current one. Both routes first narrow the lessons to the book and refuse with 499 if none are
 * left. video then shapes each lesson for the answer, with its address made from its UID.
 */
import { lessons, uidOf, type Lesson } from "../../content/lessons/lessons";
import { optionalText, text } from "../../http/fields";
import { post } from "../../http/routes";
import { settings } from "../../settings";
import { ok, refuse, type Family } from "../family";

/** The videos of printed books. */
export const videos: Family = {
  tables: "",

  routes: () => [
    post(
      "/video/getVideo",
      { name: text, member_uid: optionalText },
      ({ body: { name } }) => {
        // A code such as "KIVTEST000001+ABZ+001+1" begins with the book's serial number.
        const ofBook = lessonsOf(name.split("+")[0]);
        if (ofBook.length === 0) return refuse(499);
        const lesson = named(ofBook, name);
        return ok(lesson ? video(lesson) : null);
      },
    ),

    post(
      "/video/getVideoList",
      { serialNumber: text, name: text },
      ({ body: { serialNumber, name } }) => {
        const ofBook = lessonsOf(serialNumber);
        if (ofBook.length === 0) return refuse(499);
        // A name that fits no lesson falls back to the book's first, which exists because an empty
        // list was refused above.
        const current = video(named(ofBook, name) ?? ofBook[0]);
        const { version, page, UID } = current;
        const [a, b] = [pagesOf(ofBook, "AAZ"), pagesOf(ofBook, "ABZ")];
        // The arrays carry the order of the pages. An object wouldn't keep it: a key like "100"
        // counts as an index and comes before "012".
        return ok({
          pageArrayA: [...a.keys()],
          pageArrayB: [...b.keys()],
          trackA: Object.fromEntries(a),
          trackB: Object.fromEntries(b),
          version,
          page,
          UID,
          currentVideo: current,
        });
      },
    ),
  ],
};

const lessonsOf = (serial: string) => lessons.filter((each) => each.serial === serial);

/** The first one of the page that a printed code names. */
function named(ofBook: Lesson[], name: string): Lesson | undefined {
  // The first and fourth parts are passed over; the caller has already chosen the book.
  const [, version, page] = name.split("+");
  return ofBook.find((each) => each.version === version && each.page === page);
}

const video = (lesson: Lesson) => {
  const { version, page, title, teacher } = lesson;
  const UID = uidOf(lesson);
  const url = `${settings.origin}/storage/videos/${UID}.mp4`;
  return { UID, url, title, teacher, page, version };
};

/**
 * Groups one version's lessons by page. Pages stand in the order in which they first appear, and
 * so do the videos within each page.
 */
function pagesOf(ofBook: Lesson[], version: Lesson["version"]) {
  const pages = new Map<string, ReturnType<typeof video>[]>();
  for (const lesson of ofBook) {
    if (lesson.version !== version) continue;
    pages.set(lesson.page, [...(pages.get(lesson.page) ?? []), video(lesson)]);
  }
  return pages;
}
