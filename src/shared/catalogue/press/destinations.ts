import type { Product } from "@/data/catalogue";

/** What a press on a product, a banner or an advertisement opens. */
export const ProductDestination = {
  default: "",
  wordBook: "word_book",
  kivBook: "kiv_book",
  browser: "ad_url",
  exam: "exam",
  promote: "promote",
  wordBookDetail: "word",
  conversation: "conversation",
} as const;

export type Target = {
  product?: Product;
  /** One of `ProductDestination`; any other opens nothing. */
  destination?: string;
  /** What the destination needs: a book code, an activity id, an address or a whole book. */
  paramsData?: string | number | object | null;
};
