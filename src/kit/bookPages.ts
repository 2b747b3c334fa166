import type { RouteName } from "./routes";

const bookPages: readonly string[] = [
  "BookDetail",
  "ExamBookDetailScreen",
  "ConversationBookDetailScreen",
  "ShopGuide",
] satisfies RouteName[];

/** The page that tells about a book, in whichever area. */
export const isBookPage = (name: string) => bookPages.includes(name);

type Opened = { name: string; params?: object };

export const isSameBook = (one: Opened | undefined, other: Opened) =>
  one?.name === other.name && codeOf(one.params) === codeOf(other.params);

type Book = { code?: string; id?: string };

function codeOf(params: { bookCode?: string; data?: Book; bookData?: Book } = {}) {
  const book = params.data ?? params.bookData;
  return params.bookCode ?? (book?.code || book?.id);
}
