/*
 * Checks that what the guides refer to exists: a recorded file for each sound and video, and a
 * glyph for each character of an English sign.
 */
import { existsSync } from "node:fs";
import { basename, join } from "node:path";
import kkGlyphs from "@/widgets/phonetics/kkGlyphs.json";
import { pronunciations } from "./guides";

/**
 * Only the last part of an address counts, looked up in the folder `recorded` beside this test.
 */
const recorded = (address: string) =>
  existsSync(join(__dirname, "recorded", basename(address)));

test.each(pronunciations())("every letter of $language speaks", ({ sections }) => {
  const letters = sections.flatMap(({ title }) =>
    title.flatMap(({ content }) => content),
  );
  expect(letters.filter(({ audio }) => !recorded(audio))).toEqual([]);
  expect(sections.filter(({ videoUrl }) => videoUrl && !recorded(videoUrl))).toEqual([]);
});

test("every sign of English has its glyph", () => {
  const [english] = pronunciations();
  const signs = english.sections.flatMap(({ title }) =>
    title.flatMap(({ content }) => content.flatMap(({ pronounce }) => [...pronounce])),
  );
  expect(signs.filter((sign) => !(sign in kkGlyphs))).toEqual([]);
});
