/*
 * Measures in a real Chromium how long a level of 100 words takes to open. It signs a learner in
 * through stored values, opens and downloads a large book, then presses the same level five times
 * and prints the times in milliseconds. The app is expected on this machine at appPort.
 */
import { spawn } from "node:child_process";
import { readdirSync, statSync } from "node:fs";
import { join } from "node:path";
import { chromium } from "@playwright/test";
import type { Browser, Page } from "@playwright/test";
import { returningLearner } from "../playwright.config";
import { startService } from "../service/service";
import {
  heartTime,
  joinLevels,
  memoryGrowth,
  openLongLevel,
  scrollThrough,
} from "./benchWordList";
import { browserToLaunch } from "./browser.mjs";

/** Prints the figures that matter, one line each, of the builds that the browser tests use. */
const appPort = 8933;
const galleryPort = 8793;

function print(name: string, value: string) {
  console.log(`${name.padEnd(48)} ${value}`);
}

/** Milliseconds from the start of the page to the first picture of the home area. */
async function startTime(page: Page): Promise<number> {
  // The function runs in the page until it gives something truthy: false while the text is
  // missing, then the page's own clock, which counts from the start of the navigation.
  const time = await page.waitForFunction(
    () => document.body.innerText.includes("單字學習") && performance.now(),
  );
  return (await time.jsonValue()) as number;
}

const median = (times: number[]) =>
  times.sort((a, b) => a - b)[Math.floor(times.length / 2)];

/** The levels of the book of 5,000 words, installed by a learner. */
async function openLargeBook(browser: Browser): Promise<Page> {
  const origin = `http://127.0.0.1:${appPort}`;
  const member = [
    { name: "@UID", value: "42" },
    { name: "@Token", value: "token" },
  ];
  // The stored values are in place before the first load, so the app finds them as it starts.
  // Local storage belongs to an origin, so this must be the same one that the page opens.
  const context = await browser.newContext({
    locale: "zh-TW",
    viewport: { width: 390, height: 844 },
    storageState: {
      cookies: [],
      origins: [{ origin, localStorage: [...returningLearner, ...member] }],
    },
  });
  const page = await context.newPage();
  await joinLevels(page);
  await page.goto(origin);
  // An event reaches only those who already listen, so the home area has to be up before the push
  // is sent.
  await startTime(page);
  await page.evaluate(() => {
    const detail = { destination: "word_book", params: "WBULK5000" };
    window.dispatchEvent(new CustomEvent("push", { detail }));
  });
  await page.getByRole("button", { name: "下載全部" }).click();
  // The download of the whole book gets up to two minutes.
  await page.getByText("需複習 100 個單字").waitFor({ timeout: 120_000 });
  return page;
}

/** Milliseconds from the press on a level of 100 words to its first words on screen. */
async function levelTimes(page: Page): Promise<number[]> {
  const level = page.getByText("需複習 100 個單字");
  const times: number[] = [];
  for (let round = 0; round < 5; round++) {
    times.push(await level.evaluate(timeToFirstWord));
    // Several back buttons can be in the document at once; the last one is pressed. The next round
    // starts only when the level is visible again.
    await page.getByRole("button", { name: "返回" }).last().click();
    await level.waitFor();
  }
  return times;
}

/**
 * Runs inside the page, so it can't use anything from this module. No checkbox may be there
 * beforehand, or the first change of any kind would end the measurement.
 */
function timeToFirstWord(level: Element): Promise<number> {
  const begin = performance.now();
  (level as HTMLElement).click();
  return new Promise((finish) => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('[role="checkbox"]')) return;
      // Disconnected first, so that later changes don't ask for further frames. The time is taken
      // in the next animation frame.
      observer.disconnect();
      requestAnimationFrame(() => finish(performance.now() - begin));
    }).observe(document.body, { childList: true, subtree: true });
  });
}

async function serve(folder: string, port: number) {
  const pages = spawn("npx", ["tsx", "scripts/serveBuild.ts", folder, String(port)]);
  await new Promise((ready) => pages.stdout.once("data", ready));
  return pages;
}

async function main() { const browser = await chromium.launch({ ...browserToLaunch(), args: ["--no-sandbox"] }); console.log(await levelTimes(await openLargeBook(browser))); await browser.close(); }
declare global {
  interface Window {
    measures: {
      rows: () => Promise<{ app: number; library: number }>;
      wordBook: () => Promise<Record<"install" | "plain" | "pause", number>>;
    };
  }
}

void main();
