/*
 * Runs the same checks on each book in `conversations`: codes, recordings, markup, word pieces and
 * characters. Several tests collect the offending sentences and compare them with an empty list,
 * so a failure shows which ones to mend.
 */
import { existsSync } from "node:fs";
import { basename, join } from "node:path";
import { conversations, sentencesOf } from "./conversations";

describe.each(conversations)("$bookCode", (book) => {
  const dialogues = book.conversation.flatMap(({ section }) =>
    section.map(({ content }) => content),
  );

  test("section codes differ through the whole book", () => {
    const codes = [...book.sentence, ...book.conversation]
      .flatMap<{ code: string }>(({ section }) => section)
      .map(({ code }) => code);
    // A Set drops repeats and keeps the order, so a, b, a becomes a, b and the lists differ.
    expect(codes).toEqual([...new Set(codes)]);
  });

  test("every sentence has its recording", () => {
    const missing = sentencesOf(book).filter(
      ({ audio }) => !existsSync(join(__dirname, "recorded", basename(audio))),
    );
    expect(missing).toEqual([]);
  });

  test("words marked in a sentence are explained by its related words", () => {
    // A sentence without `wordInfo` is reported even when it has no "{", since 0 is not undefined;
    // it needs an empty list.
    const wrong = sentencesOf(book)
      .filter(
        ({ sentence, wordInfo }) =>
          (sentence.match(/\{/g) ?? []).length !== wordInfo?.length,
      )
      .map(({ sentence }) => sentence);
    expect(wrong).toEqual([]);
  });

  test("every kanji has its reading", () => {
    // Removes each kanji with its hiragana reading: 《猫-ねこ》がいる leaves がいる and passes, while a bare
    // 猫 or a stray bracket remains and is reported.
    const bare = sentencesOf(book)
      .map(({ sentence }) => sentence.replace(/《[^-》]+-[ぁ-ん]+》/g, ""))
      .filter((rest) => /[\p{Script=Han}《》]/u.test(rest));
    expect(bare).toEqual([]);
  });

  test("the pieces of a sentence are words, and together the sentence", () => {
    const sentences = book.sentence.flatMap(({ section }) =>
      section.flatMap(({ content }) => content),
    );
    // "{Good} morning!" and the pieces "Good", "morning" both become "goodmorning". Apostrophes
    // and hyphens stay, so they must agree.
    const plain = (text: string) => text.replace(/[ .,!?、。{}]/g, "").toLowerCase();
    for (const { sentence, words } of sentences) {
      expect(plain(words.map(({ word }) => word).join(""))).toBe(plain(sentence));
      expect(words.length).toBeGreaterThan(1);
    }
  });

  test("each character of a dialogue has a colour and a voice of their own", () => {
    for (const { conversationData, mainCharacter } of dialogues) {
      const distinct = (values: string[]) => [...new Set(values)];
      const names = distinct(conversationData.map(({ character }) => character));
      const looks = distinct(
        conversationData.map(({ character, color }) => `${character}|${color}`),
      );
      const colors = distinct(conversationData.map(({ color }) => color));
      const voices = distinct(conversationData.map(({ spoken }) => spoken[0][0]));
      expect(names).toContain(mainCharacter);
      // As many name and colour pairs as names means one colour each; as many colours means none
      // is shared. Two characters both in red give 2 pairs but 1 colour, and fail.
      expect([looks.length, colors.length, voices.length]).toEqual(
        Array(3).fill(names.length),
      );
    }
  });
});
