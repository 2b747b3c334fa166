/*
 * Finds conversation content by the codes in the query: book, then kind, chapter and section. The
 * small finders below the routes return undefined when a step fails, and the handlers turn that
 * into a refusal with 499, so a missing parameter ends like an unknown code.
 */
import { books } from "../../content/catalogue/books";
import { conversations } from "../../content/conversations/conversations";
import type { Chapter, ConversationBook } from "../../content/conversations/types";
import { get } from "../../http/routes";
import { okData, refuse } from "../family";

/** What the books offer, their chapters, what is said in a section, and its exam. */
export const sections = [
  get("/conversation/getConversationType", ({ query }) => {
    const book = bookOf(query);
    if (!book) return refuse(499);
    return okData(kinds.filter((kind) => book[kind].length > 0));
  }),

  get("/conversation/getChapterData/", ({ query }) => {
    const chapters = chaptersOf(query);
    if (!chapters) return refuse(499);
    return okData(
      chapters.map(({ code, title, section }) => ({
        code,
        title,
        section: section.map((each) => ({ code: each.code, title: each.title })),
      })),
    );
  }),

  get("/conversation/getItemData", ({ query }) => {
    const book = bookOf(query);
    if (!book) return refuse(499);
    // Just "sentence" is singled out; another or absent kind is looked up among the dialogues.
    if (query.get("conversationType") === "sentence") {
      const sentences = contentIn(book.sentence, query);
      return sentences ? okData(sentences.map(asSent)) : refuse(499);
    }
    const dialogue = contentIn(book.conversation, query);
    if (!dialogue) return refuse(499);
    // The language is not part of the dialogue and comes from the catalogue entry with the same
    // code.
    return okData({
      ...dialogue,
      conversationData: dialogue.conversationData.map(asSent),
      language: books.find(({ code }) => code === book.bookCode)?.language,
    });
  }),

  /** Asked for without the chapter: section codes differ through the whole book. */
  get("/conversation/conversationTest", ({ query }) => {
    const section = bookOf(query)
      ?.sentence.flatMap((chapter) => chapter.section)
      .find(({ code }) => code === query.get("contentsCode"));
    if (!section) return refuse(499);
    return okData(
      section.content.map(({ sentence, translate, audio, words }) => ({
        sentence,
        translate,
        audio,
        words,
      })),
    );
  }),
];

/**
 * Fixes the order in which kinds are offered, and also which property names a query may reach. The
 * routes above read it when a request comes, by which time it is set.
 */
const kinds = ["sentence", "conversation"] as const;

const bookOf = (query: URLSearchParams): ConversationBook | undefined =>
  conversations.find(({ bookCode }) => bookCode === query.get("bookCode"));

function chaptersOf(query: URLSearchParams): Chapter<unknown>[] | undefined {
  const kind = kinds.find((each) => each === query.get("conversationType"));
  // An unknown kind stops here, before it could be used as a key of the book.
  return kind && bookOf(query)?.[kind];
}

/**
 * Section codes are searched within the chapter found first, so a right section under a wrong
 * chapter yields undefined.
 */
const contentIn = <Content>(chapters: Chapter<Content>[], query: URLSearchParams) =>
  chapters
    .find(({ code }) => code === query.get("chapterCode"))
    ?.section.find(({ code }) => code === query.get("contentsCode"))?.content;

/**
 * Undefined values are dropped when the answer is written as JSON, so neither field reaches the
 * app. The copy leaves the shared content untouched.
 */
const asSent = (sentence: object) => ({
  ...sentence,
  spoken: undefined,
  words: undefined,
});
