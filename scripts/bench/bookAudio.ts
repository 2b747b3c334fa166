/*
 * Times a printed book's audio player twice: from a press on another page to the start of its
 * sound, and from a code to the player while a large album is installed. Both parts reach the
 * player through a code held before the camera, so the hooks for sound and camera have to be in
 * place as the app opens. They share one page, whose context closes only after the second part.
 */
import { rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import type { Page } from "@playwright/test";
import { zipSync } from "fflate";
import { holdCode, withCamera } from "../../e2e/camera";
import { listen } from "../../e2e/support";
import { settings } from "../../service/settings";
import { tone } from "../../src/app/gallery/tone";
import { median, openApp, print } from "./tools";
import type { Bench } from "./tools";

const codeOf = (serial: string) =>
  `https://shop.example.org/books/download_app#page${serial}+AAA+001+1`;

/** Opens a printed book's page by its code. */
async function scan(page: Page, serial: string) {
  await page.getByRole("button", { name: "掃描 QR Code" }).last().click();
  await holdCode(page, codeOf(serial));
  await page.getByRole("button", { name: "001-01" }).waitFor({ timeout: 60_000 });
}

export async function measureBookAudio(bench: Bench) {
  const page = await openApp(bench, {
    member: "42",
    prepare: async (each) => {
      await listen(each);
      await withCamera(each);
    },
  });
  await scan(page, "KIVTEST000001");
  const times: number[] = [];
  // From page 001 these presses lead to 2, 3, 2, 1 and 2, so none of them runs past the first
  // page.
  for (const name of ["下一頁", "下一頁", "上一頁", "上一頁", "下一頁"]) {
    await page.waitForTimeout(500);
    times.push(await pressToSound(page, name));
  }
  print("book audio: press on another page to its sound", `${median(times)} ms`);
  await measureInstallation(page);
  await page.context().close();
}

const pressToSound = (page: Page, name: string) =>
  page.evaluate(async (label) => {
    // The count is read before the click, so a sound that begins during the click itself ends the
    // wait too. The empty timeout lets the page work between two looks.
    const { length } = window.begun;
    const start = performance.now();
    document.querySelector<HTMLElement>(`[aria-label="${label}"]`)?.click();
    while (window.begun.length === length) await new Promise((next) => setTimeout(next));
    return Math.round(performance.now() - start);
  }, name);

/** An album that no catalogue lists: 100 tracks, 20 MB. */
async function measureInstallation(page: Page) {
  const serial = "KIVBENCH00001";
  // A track that can't be played would be passed over, and its page with it.
  const sound = Buffer.from(tone(400, 25).split(",")[1], "base64");
  const files = Array.from({ length: 100 }, (_, index) => {
    const number = String(index + 1).padStart(3, "0");
    return [`${serial}-A/${serial}+AAA+${number}+01.mp3`, sound];
  });
  // One relative path serves twice: under the content folder it is where the zip is written, and
  // after the service's origin it is the link that the app gets.
  const place = join("storage/albums", `${serial}-A.zip`);
  const file = join(settings.contentFolder, place);
  // Level 0 stores the tracks uncompressed, so the zip stays as large as all its tracks together.
  writeFileSync(file, zipSync(Object.fromEntries(files), { level: 0 }));
  await page.route("**/audio/getAudiosByZip", (route) =>
    route.fulfill({
      json: {
        status: 200,
        results: { downloadLink: `${settings.origin}/${place}`, totalSize: 20_000_000 },
      },
    }),
  );

  // How long a tap would have waited.
  await page.evaluate(() => {
    // A timer without a delay fires again as soon as the main thread is free, so a gap between two
    // ticks is time in which a tap would go unanswered. Ticks at 100, 104 and 190 ms leave 86.
    let last = performance.now();
    window.longestWait = 0;
    setInterval(() => {
      const now = performance.now();
      window.longestWait = Math.max(window.longestWait, now - last);
      last = now;
    });
  });
  const start = performance.now();
  // The zip lies in the service's own content folder, so it is removed even when the scan fails.
  await scan(page, serial).finally(() => rmSync(file));
  print(
    "book audio: album of 20 MB in 100 tracks, from its code to the player",
    `${Math.round(performance.now() - start)} ms`,
  );
  const wait = await page.evaluate(() => Math.round(window.longestWait));
  print("book audio: longest wait of a tap meanwhile", `${wait} ms`);
}

declare global {
  interface Window {
    longestWait: number;
  }
}
