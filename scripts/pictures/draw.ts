/** Draws all pictures of the app into src/assets. */
import { mkdir } from "node:fs/promises";
import sharp from "sharp";
import { appIcon, appIconForeground, favicon } from "./brand";
import { toSvg, type Picture } from "./picture";
import { pictures } from "./table";
import { homeHints, homePage } from "./walkthrough";

const assets = "src/assets";
const scales = [1, 2, 3];

/** Some shapes have no smooth edges of their own: draw them larger, then make them smaller. */
const draw = (picture: Picture, scale: number) =>
  sharp(Buffer.from(toSvg(picture, scale))).toBuffer();

async function drawPng(name: string, picture: Picture) {
  const large = await draw(picture, 6);
  for (const scale of scales) {
    const suffix = scale === 1 ? "" : `@${scale}x`;
    await sharp(large)
      .resize(Math.round(picture.width * scale), Math.round(picture.height * scale))
      .png({ palette: true, quality: 95 })
      .toFile(`${assets}/${name}${suffix}.png`);
  }
}

async function drawFolder([folder, named]: [string, Record<string, Picture>]) {
  await mkdir(`${assets}/${folder}`, { recursive: true });
  for (const [name, picture] of Object.entries(named)) {
    await drawPng(`${folder}/${name}`, picture);
  }
}

async function drawHints() {
  const folder = `${assets}/screen/Walkthrough`;
  await mkdir(folder, { recursive: true });
  const scale = 3;
  const page = await draw(homePage, scale);
  for (const [index, hint] of homeHints.entries()) {
    const whole = sharp(page).composite([{ input: await draw(hint, scale) }]);
    await sharp(await whole.toBuffer())
      .resize(hint.width * 2)
      .jpeg({ quality: 80, mozjpeg: true })
      .toFile(`${folder}/home_screen_${index + 1}.jpg`);
  }
}

async function drawIcon(name: string, icon: Picture) {
  await sharp(Buffer.from(toSvg(icon)))
    .png({ palette: true })
    .toFile(`${assets}/${name}.png`);
}

async function drawAll() {
  await drawIcon("icon", appIcon);
  await drawIcon("android-icon-foreground", appIconForeground);
  await drawIcon("favicon", favicon);
  await drawHints();
  await Promise.all(Object.entries(pictures).map(drawFolder));
}

void drawAll();
