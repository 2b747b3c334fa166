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
const appPort = 8792;
const galleryPort = 8793;

function print(name: string, value: string) {
  console.log(`${name.padEnd(48)} ${value}`);
}

/** Milliseconds from the start of the page to the first picture of the home area. */
async function startTime(page: Page): Promise<number> {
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
  await startTime(page);
  await page.evaluate(() => {
    const detail = { destination: "word_book", params: "WBULK5000" };
    window.dispatchEvent(new CustomEvent("push", { detail }));
  });
  await page.getByRole("button", { name: "下載全部" }).click();
  await page.getByText("需複習 100 個單字").waitFor({ timeout: 120_000 });
  return page;
}

/** Milliseconds from the press on a level of 100 words to its first words on screen. */
async function levelTimes(page: Page): Promise<number[]> {
  const level = page.getByText("需複習 100 個單字");
  const times: number[] = [];
  for (let round = 0; round < 5; round++) {
    times.push(await level.evaluate(timeToFirstWord));
    await page.getByRole("button", { name: "返回" }).last().click();
    await level.waitFor();
  }
  return times;
}

async function timeToFirstWord(level: Element): Promise<number> {
  // The words of this book are numbered: "agenda 1".
  const heart = '[role="checkbox"][aria-label$=" 1"]';
  const begin = performance.now();
  (level as HTMLElement).click();
  return new Promise((finish) => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector(heart)?.checkVisibility()) return;
      observer.disconnect();
      requestAnimationFrame(() => finish(performance.now() - begin));
    }).observe(document.body, { attributes: true, childList: true, subtree: true });
  });
}

async function serve(folder: string, port: number) {
  // One process of its own: what npx starts would outlive the bench.
  const script = ["--import", "tsx", "scripts/serveBuild.ts", folder, String(port)];
  const pages = spawn(process.execPath, script);
  await new Promise((ready) => pages.stdout.once("data", ready));
  return pages;
}

async function main() {
  const service = await startService({ port: 8787, dataFolder: "test-results/bench" });
  const pages = [
    await serve("dist/web", appPort),
    await serve("dist/gallery", galleryPort),
  ];
  const browser = await chromium.launch({ ...browserToLaunch(), args: ["--no-sandbox"] });

  const first: number[] = [];
  const second: number[] = [];
  for (let round = 0; round < 5; round++) {
    const context = await browser.newContext({ locale: "zh-TW" });
    const page = await context.newPage();
    await page.goto(`http://127.0.0.1:${appPort}`);
    first.push(await startTime(page));
    await page.reload();
    second.push(await startTime(page));
    await context.close();
  }
  print("Start to home area, new profile", `${median(first).toFixed(0)} ms`);
  print("Start to home area, second start", `${median(second).toFixed(0)} ms`);

  const scripts = "dist/web/_expo/static/js/web";
  const entry = readdirSync(scripts).find((name) => /^index-.*[.]js$/.test(name)) ?? "";
  const size = statSync(join(scripts, entry)).size;
  print("First script", `${(size / 1024 / 1024).toFixed(2)} MB`);

  const page = await browser.newPage();
  await page.goto(`http://127.0.0.1:${galleryPort}`);
  await page.waitForFunction(() => window.measures);
  const rows = await page.evaluate(() => window.measures.rows());
  print(
    "5,000 rows written and read, app / library",
    `${(rows.app / rows.library).toFixed(2)} (${rows.app.toFixed(0)} ms / ${rows.library.toFixed(0)} ms)`,
  );

  const { install, plain, pause } = await page.evaluate(() => window.measures.wordBook());
  print(
    "Book of 5,000 words, installed / plain inserts",
    `${(install / plain).toFixed(2)} (${install.toFixed(0)} ms / ${plain.toFixed(0)} ms)`,
  );
  print("Longest wait for an answer to a tap meanwhile", `${pause.toFixed(0)} ms`);

  const book = await openLargeBook(browser);
  const times = await levelTimes(book);
  print("A level of 100 words, on screen after", `${median(times).toFixed(0)} ms`);

  const growth = await memoryGrowth(book);
  print("Memory that eight more levels leave behind", `${growth.toFixed(1)} MB`);
  await openLongLevel(book);
  const { drawn, dropped } = await scrollThrough(book);
  print("500 words scrolled through, frames dropped", `${dropped} of ${drawn + dropped}`);
  print("A heart is lit after", `${(await heartTime(book)).toFixed(0)} ms`);

  await browser.close();
  for (const server of pages) server.kill();
  await service.close();
}

declare global {
  interface Window {
    measures: {
      rows: () => Promise<{ app: number; library: number }>;
      wordBook: () => Promise<Record<"install" | "plain" | "pause", number>>;
    };
  }
}

void main();
