/*
 * Compares the texts of the content with the files in each `recorded` folder. As a file is named
 * after a hash of its words, a changed text counts as unrecorded too. An empty result means that
 * nothing is lacking.
 */
import { existsSync } from "node:fs";
import { join } from "node:path";
import { conversationTexts } from "../conversations/conversations";
import { examTexts } from "../exams/exams";
import { letterTexts } from "../pronunciation/guides";
import { wordSounds } from "../words/sounds";
import { fileNameOf, type Spoken } from "./spoken";

/** The texts that have no recording yet, by the script that makes it. Learners would press in vain. */
export function unrecorded(content = join(__dirname, "..")) {
  const soundOf = (spoken: Spoken) => ({
    file: `${fileNameOf(spoken)}.mp3`,
    text: spoken.map(([, text]) => text).join(" "),
  });
  const folders = {
    words: wordSounds(),
    exams: examTexts().map(soundOf),
    conversations: conversationTexts().map(soundOf),
    pronunciation: letterTexts().map(soundOf),
  };
  // Each key is both the folder to look in and the folder of the script to run, so it must match
  // the name on disk.
  return Object.entries(folders).flatMap(([folder, sounds]) => {
    const texts = sounds
      .filter(({ file }) => !existsSync(join(content, folder, "recorded", file)))
      .map(({ text }) => text);
    return texts.length > 0 ? [{ script: `${folder}/record.ts`, texts }] : [];
  });
}
