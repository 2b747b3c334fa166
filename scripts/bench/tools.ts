import type { Browser, BrowserContextOptions, Page } from "@playwright/test";
import { returningLearner } from "../../playwright.config";

/** What an area's measures work with. */
export type Bench = {
  browser: Browser;
  /** The app as learners get it, and the one with the gallery. */
  appOrigin: string;
  galleryOrigin: string;
  /** The service, for its test controls. */
  serviceOrigin: string;
};

export function print(name: string, value: string) {
  console.log(`${name.padEnd(56)} ${value}`);
}

export const median = (times: number[]) =>
  [...times].sort((a, b) => a - b)[Math.floor(times.length / 2)];

type Learner = {
  /** A member who is signed in; else a guest. */
  member?: string;
  /** Runs before the app is opened. */
  prepare?: (page: Page) => Promise<unknown>;
  context?: BrowserContextOptions;
};

/** The compiler adds calls of `__name` to functions, and those that run in the page need it there. */
export const compilerHelper = "globalThis.__name = (made) => made";

/** Opens the home area on a phone of its own, for a learner who has seen the guides. */
export async function openApp(
  { browser, appOrigin }: Bench,
  { member, prepare, context: options }: Learner = {},
): Promise<Page> {
  const context = await browser.newContext({
    locale: "zh-TW",
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    storageState: {
      cookies: [],
      origins: [{ origin: appOrigin, localStorage: returningLearner }],
    },
    ...options,
  });
  await context.addInitScript(compilerHelper);
  if (member) {
    await context.addInitScript((uid) => {
      localStorage.setItem("@UID", uid);
      sessionStorage.setItem("@Token", "token");
    }, member);
  }
  const page = await context.newPage();
  await prepare?.(page);
  await page.goto(appOrigin);
  await page.getByRole("button", { name: "單字學習" }).waitFor();
  return page;
}

/** Installs a word book, as a member does who taps a notification about it. */
export async function installWordBook(page: Page, bookCode: string) {
  await page.evaluate((params) => {
    const detail = { destination: "word_book", params };
    window.dispatchEvent(new CustomEvent("push", { detail }));
  }, bookCode);
  await page.getByRole("button", { name: "下載全部" }).click();
  await page.getByText("上次學習時間").waitFor({ timeout: 120_000 });
}

/**
 * Milliseconds from a press on one element to the first frame that shows another. Both are CSS
 * selectors.
 */
export const pressToSight = (page: Page, press: string, sight: string) =>
  page.evaluate(
    async ([pressed, seen]) => {
      const isSeen = () => document.querySelector(seen)?.checkVisibility() ?? false;
      const button = document.querySelector<HTMLElement>(pressed);
      if (!button) throw new Error(`nothing to press: ${pressed}`);
      const begin = performance.now();
      button.click();
      do await new Promise(requestAnimationFrame);
      while (!isSeen());
      return performance.now() - begin;
    },
    [press, sight],
  );

export type Frames = { drawn: number; dropped: number };

/** Counts frames until `endFrameCount` is called. */
export const beginFrameCount = (page: Page) =>
  page.evaluate(() => {
    const frames = { drawn: 0, dropped: 0, isDone: false };
    window.frames60 = frames;
    let last = performance.now();
    const count = (now: number) => {
      frames.drawn += 1;
      frames.dropped += Math.max(Math.round(((now - last) * 60) / 1000) - 1, 0);
      last = now;
      if (!frames.isDone) requestAnimationFrame(count);
    };
    requestAnimationFrame((now) => {
      last = now;
      requestAnimationFrame(count);
    });
  });

export const endFrameCount = (page: Page): Promise<Frames> =>
  page.evaluate(() => {
    window.frames60.isDone = true;
    return window.frames60;
  });

/** Scrolls what holds the element from end to end in five seconds, and counts frames meanwhile. */
export async function scrollThrough(page: Page, inside: string): Promise<Frames> {
  await beginFrameCount(page);
  await page.evaluate(async (selector) => {
    let list = document.querySelector(selector)?.parentElement;
    while (list && getComputedStyle(list).overflowY !== "auto") list = list.parentElement;
    if (!list) throw new Error("no list");
    const begin = await new Promise(requestAnimationFrame);
    let now = begin;
    while (now - begin < 5000) {
      // It may still grow.
      const way = list.scrollHeight - list.clientHeight;
      list.scrollTop = (way * (now - begin)) / 5000;
      now = await new Promise(requestAnimationFrame);
    }
  }, inside);
  return endFrameCount(page);
}

export const framesText = ({ drawn, dropped }: Frames) =>
  `${dropped} of ${drawn + dropped}`;

/** Megabytes that the page's scripts hold after a clean-up. */
export async function memoryInUse(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send("HeapProfiler.collectGarbage");
  const { usedSize } = await session.send("Runtime.getHeapUsage");
  await session.detach();
  return usedSize / 1024 / 1024;
}

/** Runs in the page: measures from the end of a sound to the next one. */
export function noteSilences() {
  const NativeAudio = window.Audio;
  let end: number | null = null;
  window.silence = null;
  window.Audio = function () {
    const sound = new NativeAudio();
    sound.addEventListener("ended", () => (end ??= performance.now()));
    sound.addEventListener("playing", () => {
      if (end !== null) window.silence ??= performance.now() - end;
      end = null;
    });
    return sound;
  } as unknown as typeof Audio;
}

/** Milliseconds of the next silence between two sounds, once it is over. */
export async function nextSilence(page: Page): Promise<number> {
  await page.waitForFunction(() => window.silence !== null);
  return page.evaluate(() => {
    const silence = window.silence ?? NaN;
    window.silence = null;
    return silence;
  });
}

declare global {
  interface Window {
    frames60: Frames & { isDone: boolean };
    silence: number | null;
  }
}
