import { sliceStore } from "../../../test/sliceStore";
import { waitFor } from "../../../test/waitFor";
import * as conversationSentence from "./state";

const section = { bookCode: "CEN01", chapterCode: "1", contentsCode: "1" };
const { getConversationSentences, getConversations, getSentenceExams } =
  conversationSentence.actions;

const word = { id: 1, word: "hello" };
const line = { sentence: "Hello!", wordInfo: [word] };
const lines = [
  { ...line, sentence: null },
  { ...line, wordInfo: [{ id: 2, word: null }, word] },
];

test.each([
  ["sentences", getConversationSentences(section), lines, [line]],
  [
    "conversations",
    getConversations(section),
    { conversationData: lines },
    { conversationData: [line] },
  ],
  ["exams", getSentenceExams(section), [{ words: [word, { word: null }] }], []],
] as const)("%s go without what has no text", async (place, ask, data, shown) => {
  const { store, slice } = sliceStore("conversationSentence", conversationSentence);
  const answer = Response.json({ status: 200, results: { data } });
  jest.spyOn(globalThis, "fetch").mockResolvedValue(answer);
  store.dispatch(ask);
  await waitFor(() => expect(slice()[place].data).toEqual(shown));
});
