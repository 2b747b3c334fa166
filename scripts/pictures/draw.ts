/** Draws all pictures of the app into src/assets. */
import { mkdir } from "node:fs/promises";
import sharp from "sharp";
import {
  appIcon,
  appIconForeground,
  favicon,
  landingLogo,
  launchLogo,
  notificationIcon,
} from "./brand";
import { drawCountries } from "./countries";
import { journey } from "./journey";
import { drawPhonetics } from "./phonetics";
import { toSvg, type Picture } from "./picture";
import { pictures } from "./table";
import { conversationHints } from "./walkthrough/conversation";
import { examHints, startExamHints } from "./walkthrough/exam";
import { hintPicture, type Hint } from "./walkthrough/hint";
import { homeHints } from "./walkthrough/home";
import { dialogueHints, sentenceHints } from "./walkthrough/speaking";
import { levelHints, wordHints } from "./walkthrough/word";

const assets = "src/assets";
/**
 * The large drawing is made at 6, which each of these divides, so a picture shrinks by a whole
 * factor: 6, 3 or 2.
 */
const scales = [1, 2, 3];

/** Some shapes have no smooth edges of their own: draw them larger, then make them smaller. */
const draw = (picture: Picture, scale: number) =>
  sharp(Buffer.from(toSvg(picture, scale))).toBuffer();

async function drawPng(name: string, picture: Picture) {
  const large = await draw(picture, 6);
  for (const scale of scales) {
    const suffix = scale === 1 ? "" : `@${scale}x`;
    // sharp takes whole pixels, but some boxes have half points: 113 by 53.5 becomes 113 by 54 at
    // scale 1 and 339 by 161 at scale 3.
    await sharp(large)
      .resize(Math.round(picture.width * scale), Math.round(picture.height * scale))
      .png({ palette: true, quality: 95 })
      .toFile(`${assets}/${name}${suffix}.png`);
  }
}

/**
 * Takes one entry of Object.entries as it comes. The folder is made before its first picture,
 * since toFile doesn't create folders; recursive also lets an existing folder pass.
 */
async function drawFolder([folder, named]: [string, Record<string, Picture>]) {
  await mkdir(`${assets}/${folder}`, { recursive: true });
  for (const [name, picture] of Object.entries(named)) {
    await drawPng(`${folder}/${name}`, picture);
  }
}

/** Shown one after the other, at a learner's first visit. */
const walkthroughs: Record<string, Hint[]> = {
  home_screen: homeHints,
  word_screen: wordHints,
  word_detail: levelHints,
  exam_screen: examHints,
  start_exam: startExamHints,
  conversation_screen: conversationHints,
  conversation_sentence: sentenceHints,
  conversation_dialogue: dialogueHints,
};

async function drawHints([name, hints]: [string, Hint[]]) {
  const folder = `${assets}/screen/Walkthrough`;
  await mkdir(folder, { recursive: true });
  // File names count from 1, so the first hint of home_screen is home_screen_1.jpg. Changing the
  // order of hints renames their files.
  for (const [index, hint] of hints.entries()) {
    const picture = hintPicture(hint);
    await sharp(await draw(picture, 2))
      .jpeg({ quality: 76, mozjpeg: true })
      .toFile(`${folder}/${name}_${index + 1}.jpg`);
  }
}

/** The parts of one long page: those that move as GIF, the others as PNG. */
async function drawJourney() {
  const folder = `${assets}/screen/Temp`;
  await mkdir(folder, { recursive: true });
  for (const [index, { frames }] of journey.entries()) {
    const file = `${folder}/journey_${index + 1}`;
    const drawn = await Promise.all(frames.map((frame) => draw(frame, 2)));
    // A single frame needs no animation. Otherwise the frames are joined in order, and delay needs
    // one entry for each: 20 frames of 120 ms make a turn of 2.4 seconds.
    if (drawn.length === 1)
      await sharp(drawn[0]).png({ palette: true, quality: 90 }).toFile(`${file}.png`);
    else
      await sharp(drawn, { join: { animated: true } })
        .gif({ delay: frames.map(() => 120), colours: 64 })
        .toFile(`${file}.gif`);
  }
}

/**
 * Writes one file at the icon's own size, without the scale suffixes that drawPng adds.
 */
async function drawIcon(name: string, icon: Picture) {
  await sharp(Buffer.from(toSvg(icon)))
    .png({ palette: true })
    .toFile(`${assets}/${name}.png`);
}

/**
 * The steps wait for each other, so a failure stops those after it. Within the last two steps the
 * screens and folders are drawn side by side.
 */
async function drawAll() {
  await drawPhonetics();
  await drawCountries();
  await drawIcon("icon", appIcon);
  await drawIcon("android-icon-foreground", appIconForeground);
  await drawIcon("launch-logo", launchLogo);
  await drawIcon("notification-icon", notificationIcon);
  await drawIcon("favicon", favicon);
  await sharp(await draw(landingLogo, 3))
    .png({ palette: true })
    .toFile("public/logo.png");
  await drawJourney();
  await Promise.all(Object.entries(walkthroughs).map(drawHints));
  await Promise.all(Object.entries(pictures).map(drawFolder));
}

void drawAll();
