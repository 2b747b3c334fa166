/*
 * Gathers the guides and turns them into pronunciation records. `letterTexts` lists what is to be
 * spoken, and `pronunciations` derives each sound's address from the same `spokenOf`, so a
 * letter's text and its file name stay together.
 */
import type { PronunciationRecord } from "@/data/client/conversation";
import { settings } from "../../settings";
import { addressesAt } from "../catalogue/addresses";
import { fileNameOf, type Spoken } from "../recording/spoken";
import { english } from "./english";
import { japanese } from "./japanese";
import { korean } from "./korean";
import type { Guide, Letter } from "./types";

/**
 * English has to stay first: a test takes the first record for it.
 */
export const guides: Guide[] = [english, japanese, korean];

/**
 * Takes the third element of the letter, the phoneme in English and katakana in Japanese.
 */
const spokenOf = ([, , read]: Letter): Spoken => [["letters", read]];

/** What the letters of all guides say. */
export const letterTexts = (): Spoken[] =>
  guides
    .flatMap(({ sheets }) => sheets.flatMap(({ sets }) => sets))
    .flatMap(({ letters }) => letters.map(spokenOf));

/** The name of a sheet's video and of its poster. */
export const filmName = (guide: Guide, place: number) => `${guide.id}-${place + 1}`;

/** As the app asks for them, with nothing left out. */
export function pronunciations() {
  const { picture, sound, video } = addressesAt(settings.origin);
  // A sheet without a film gets empty addresses instead of missing fields; the first sheet's film
  // is numbered 1, not 0.
  return guides.map((guide) => ({
    language: guide.language,
    languageId: guide.languageId,
    image: picture(`pronunciation/${guide.id}`),
    sections: guide.sheets.map(({ sheet, sets, film }, place) => ({
      sheet,
      videoUrl: film ? video(`pronunciation/${filmName(guide, place)}`) : "",
      imageUrl: film ? picture(`pronunciation/${filmName(guide, place)}`) : "",
      title: sets.map(({ title, letters }) => ({
        title,
        content: letters.map((letter) => ({
          letter: letter[0],
          pronounce: letter[1],
          audio: sound(`pronunciation/${fileNameOf(spokenOf(letter))}`),
        })),
      })),
    })),
  })) satisfies PronunciationRecord[];
}
