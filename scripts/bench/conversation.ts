/*
 * Opens sections of 200 made-up sentences and measures three things in turn: how soon the first
 * cards show, how long the list takes from the first sentence back to the last, and how smoothly
 * it scrolls. The answer for the sections is replaced before the app opens, and both sections get
 * the same data. The later measurements need the section that the last round leaves open.
 */
import type { Page } from "@playwright/test";
import { tone } from "../../src/app/gallery/tone";
import { framesText, median, openApp, pressToSight, print, scrollThrough } from "./tools";
import type { Bench } from "./tools";

const firstCard = '[role="checkbox"][aria-label^="我的最愛 1"]';

const sections = [/^01/, /^02/];

/** A section of 200 Japanese sentences. */
export async function measureConversation(bench: Bench) {
  const page = await openApp(bench, { prepare: answerLongSection });
  const press = (name: string | RegExp) =>
    page.getByRole("button", { name }).filter({ visible: true }).first().click();
  await press("情境會話");
  await press("日語會話");
  await press("開始學習");
  await page.getByRole("radio", { name: "短句" }).click();
  await press("確認");
  await press(/^01/);

  const times: number[] = [];
  for (let round = 0; round < 5; round++) {
    // In turns, since the app keeps the section that was opened last.
    const section = page.getByRole("button", { name: sections[round % 2] }).last();
    // The row gets the round's number as a mark that a plain selector can find. Rounds 0, 2 and 4
    // press the row of 01, and the new number replaces the old one there.
    await section.evaluate(
      (row, place) => row.setAttribute("data-section", place),
      `${round}`,
    );
    await page.waitForTimeout(500);
    times.push(await pressToSight(page, `[data-section="${round}"]`, firstCard));
    // The last round stays in its section, since the steps below work on the open list.
    if (round < 4) await page.goBack();
    await page.waitForTimeout(500);
  }
  print("A section's first sentences, on screen after", `${median(times).toFixed(0)} ms`);

  const toLast = await previousToLast(page);
  print("From the first of 200 sentences back to the last", `${toLast.toFixed(0)} ms`);

  // Playback moves the list from sentence to sentence, so it is stopped before the scrolling is
  // measured.
  await press("暫停");
  await page.waitForTimeout(500);
  const frames = await scrollThrough(page, '[role="checkbox"]');
  print("200 sentences scrolled through, frames dropped", framesText(frames));
  await page.context().close();
}

/** Milliseconds from "previous" until the last card rests in the middle, or at the list's end. */
const previousToLast = (page: Page) =>
  page.evaluate(async () => {
    const begin = performance.now();
    document.querySelector<HTMLElement>('[aria-label="上一個"]')?.click();
    let place: number | undefined;
    let since = 0;
    while (performance.now() - begin < 10_000) {
      const now = await new Promise(requestAnimationFrame);
      const last = document.querySelector(
        '[role="checkbox"][aria-label^="我的最愛 200"]',
      );
      const top = last?.getBoundingClientRect().top;
      // The card counts as in view only while its top lies between 100 and 760, both excluded.
      // Outside, or while it still moves, the clock of its rest starts anew.
      const isInView = top !== undefined && top > 100 && top < 760;
      if (!isInView || top !== place) since = now;
      place = top;
      // It has come to rest.
      if (now - since > 300) return since - begin;
    }
    // After ten seconds without rest the result is NaN, which is printed as such instead of a time
    // that looks real.
    return NaN;
  });

const texts = [
  "《朝-あさ》ごはんを{《食-た》べて}から、《学校-がっこう》へ《行-い》きます。",
  "すみません、この《電車-でんしゃ》は《東京駅-とうきょうえき》に《止-と》まりますか。",
  "もう《少-すこ》しゆっくり《話-はな》してください。",
];

const answerLongSection = (page: Page) =>
  page.route("**/conversation/getItemData*", (route) => {
    // The three texts take turns: item 1 has the first, and item 200, at index 199, the second.
    const data = Array.from({ length: 200 }, (_, index) => ({
      sentence: `${index + 1} ${texts[index % texts.length]}`,
      translate: "吃完早餐以後，我就去學校。",
      // The last one sounds for three seconds. At its end, the list would go on to the first.
      audio: tone(400, index === 199 ? 3 : 0.02),
    }));
    return route.fulfill({ json: { status: 200, results: { data } } });
  });
