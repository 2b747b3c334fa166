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
