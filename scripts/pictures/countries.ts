/*
 * Turns one list of country codes into a JSON table and three PNG sheets of flags. The list holds
 * the codes that have a 4x3 flag in the icon set, and both outputs are built from it. A flag is
 * found by its place: the n-th entry of callingCodes belongs to the n-th cell, so table and sheets
 * must be written from the same list in the same run.
 */
import { writeFile } from "node:fs/promises";
import { createRequire } from "node:module";
import { countries } from "countries-list";
import { format } from "prettier";
import sharp from "sharp";
import type { LangKey } from "../../src/i18n/languages";

const require = createRequire(import.meta.url);

type Flags = { [name: string]: { body: string; width?: number; height?: number } };
type Territories = { [code: string]: string };

const flags: Flags = require("@iconify-json/flag/icons.json").icons;

/** Points. */
const flag = { width: 24, height: 18 };
/**
 * Whatever cuts a flag out of the sheet has to count with the same number. Place 17 is column 1 of
 * row 1, which is left 24 and top 18 at scale 1.
 */
const flagsPerRow = 16;

/** Most learners live in Taiwan: it leads every list. */
const codes = ["TW", ...Object.keys(countries).filter((code) => code !== "TW")].filter(
  (code) => `${code.toLowerCase()}-4x3` in flags,
);

const cldrNames: Record<LangKey, string> = {
  zh_tw: "zh-Hant",
  zh_cn: "zh-Hans",
  en_us: "en",
  ja: "ja",
  ko: "ko",
  vi: "vi",
};

/** By code, in the order in which a reader of the language looks for them. */
function namesIn(language: string): Territories {
  const file = require(`cldr-localenames-full/main/${language}/territories.json`);
  const names: Territories = file.main[language].localeDisplayNames.territories;
  const { compare } = new Intl.Collator(language);
  // The short form wins where CLDR has one. A code with neither name gets undefined, which
  // JSON.stringify leaves out of the table.
  const named = codes.map((code) => [code, names[`${code}-alt-short`] ?? names[code]]);
  // The first code is held out of the sort, so it stays at the head in each language.
  const [first, ...others] = named;
  others.sort(([, a], [, b]) => compare(a, b));
  return Object.fromEntries([first, ...others]);
}

/** All flags in one picture: a list of them loads one file. */
async function drawFlags(scale: number) {
  const width = flag.width * scale;
  const height = flag.height * scale;
  const drawn = codes.map(async (code, place) => {
    const { body } = flags[`${code.toLowerCase()}-4x3`];
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 480">${body}</svg>`;
    return {
      input: await sharp(Buffer.from(svg))
        .resize(width, height, { fit: "fill" })
        .png()
        .toBuffer(),
      left: (place % flagsPerRow) * width,
      top: Math.floor(place / flagsPerRow) * height,
    };
  });
  await sharp({
    create: {
      width: width * flagsPerRow,
      height: height * Math.ceil(codes.length / flagsPerRow),
      channels: 4,
      background: "transparent",
    },
  })
    .composite(await Promise.all(drawn))
    .png({ palette: true, quality: 90 })
    .toFile(`src/assets/screen/Landing/flags${scale === 1 ? "" : `@${scale}x`}.png`);
}

/** What the app knows of the countries: calling codes, names, and flags in the order of the codes. */
export async function drawCountries() {
  const callingCodes = codes.map((code) => [
    code,
    String(countries[code as keyof typeof countries].phone[0]),
  ]);
  const names = Object.entries(cldrNames).map(([key, language]) => [
    key,
    namesIn(language),
  ]);
  const table = JSON.stringify({
    callingCodes: Object.fromEntries(callingCodes),
    names: Object.fromEntries(names),
  });
  await writeFile(
    "src/member/register/countries.json",
    await format(table, { parser: "json" }),
  );
  // map also passes the index, which drawFlags ignores.
  await Promise.all([1, 2, 3].map(drawFlags));
}
