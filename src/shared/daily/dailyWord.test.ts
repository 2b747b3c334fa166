import { dailyWordOf } from "./dailyWord";

test("a daily word holds what its row holds, and nothing for empty columns", () => {
  const word = dailyWordOf({
    book_code: "WEN01",
    word: "tea",
    phonetic_kk: "",
    verb: "",
    noun: "茶",
    aux: "助",
    word_url_1: "",
    word_url_2: "uk.mp3",
    e_sentence_1: "a {tea}",
    e_sentence_2: "",
    e_sentence_3: "tea!",
    c_sentence_3: "茶！",
    phrase_2: "tea time",
    phrase_e_sentence_2: "It's tea time.|下午茶時間。",
    phrase_3: "not my cup of tea",
    phrase_e_sentence_3: "No.",
  });

  expect(word).toMatchObject({
    slogan: "",
    phonetic_kk: null,
    supplement: null,
    partOfSpeech: [
      { pos: "n", word: "茶" },
      { pos: "aux", word: "助" },
    ],
    word_url: [{ title: "UK", url: "uk.mp3" }],
    sentence: [
      { e_sentence: "a {tea}", c_sentence: "", sentence_url: null },
      { e_sentence: "tea!", c_sentence: "茶！" },
    ],
    phrase: [
      { word: "tea time", e_sentence: "It's tea time.", c_sentence: "下午茶時間。" },
      { word: "not my cup of tea", e_sentence: "No.", c_sentence: undefined },
    ],
  });
});
