import { languageFrom } from "../../content/catalogue/translations";
import { exams } from "../../content/exams/exams";
import { text } from "../../http/fields";
import { get, post } from "../../http/routes";
import type { Store } from "../../store";
import { ownedBy } from "../catalogue/library";
import { catalogueIn, newestFirst } from "../catalogue/products";
import { ok, okData, refuse, type Family } from "../family";
import { isMember } from "../members/accounts";
import { taipeiMember } from "../members/samples";

/** Which rounds a member has gone through to the end. */
export const finishedRounds: Pick<Family, "tables" | "addSamples"> = {
  tables: `
    CREATE TABLE finished_rounds (
      member_uid TEXT NOT NULL REFERENCES members ON DELETE CASCADE,
      book_code TEXT NOT NULL,
      chapter TEXT NOT NULL,
      PRIMARY KEY (member_uid, book_code, chapter)
    );
  `,
  addSamples: (store) => finish(store, taipeiMember, "XEN01", "第一回"),
};

const finish = (store: Store, ...memberBookAndRound: [string, string, string]) => {
  store.run("INSERT OR IGNORE INTO finished_rounds VALUES (?, ?, ?)", memberBookAndRound);
};

/** The books that a member may take, and their rounds. */
export const ownedExams = (store: Store) => {
  const productsOf = (query: URLSearchParams) => {
    const catalogue = catalogueIn(languageFrom(query.get("lang")), store);
    const isOwned = ownedBy(query.get("member_uid"), store);
    return catalogue.products((book) => book.area === "exam" && isOwned(book));
  };

  return [
    get("/exam/getNewArrivalExams", ({ query }) => {
      const catalogue = catalogueIn(languageFrom(query.get("lang")), store);
      const books = newestFirst(catalogue.products(({ area }) => area === "exam"));
      return okData(
        books.map((book) => ({ ...book, slogan: book.name, image_url: book.imageUrl })),
      );
    }),

    get("/buy_test_chapter", ({ query }) =>
      okData(
        productsOf(query).map(({ code, name, imageUrl }) => ({
          book_code: code,
          book_name: name,
          image_url: imageUrl,
        })),
      ),
    ),

    get("/buy_test_chapter/info/:code", ({ params: { code }, query }) => {
      const book = productsOf(query).find((each) => each.code === code);
      const exam = exams.find((each) => each.bookCode === code);
      if (!book || !exam) return refuse(499);

      const finished = store
        .rows<{ chapter: string }>(
          "SELECT chapter FROM finished_rounds WHERE member_uid = ? AND book_code = ?",
          [query.get("member_uid"), code],
        )
        .map(({ chapter }) => chapter);
      return okData({
        book_code: code,
        book_name: book.name,
        language_code: book.language_code,
        exam_category: exam.kind,
        reading_test_duration: exam.minutes.reading,
        listening_test_duration: exam.minutes.listening,
        chapter: exam.rounds.map(({ name }) => ({
          name,
          is_tested: finished.includes(name),
        })),
      });
    }),

    post(
      "/members_exams_logs",
      { member_uid: text, book_code: text, chapter: text },
      ({ body: { member_uid, book_code, chapter } }) => {
        const exam = exams.find((each) => each.bookCode === book_code);
        const isRound = exam?.rounds.some(({ name }) => name === chapter);
        if (isRound && isMember(store, member_uid)) {
          finish(store, member_uid, book_code, chapter);
        }
        return ok();
      },
    ),
  ];
};
