import { expect, test } from "@playwright/test";
import type { Page } from "@playwright/test";
import { queryDatabase } from "./support";

declare global {
  interface Window {
    /** Every media element that the app made. */
    sounds: HTMLAudioElement[];
    /** The sounds that were heard, in order, each by a number of its own. */
    heard: number[];
    /** How long the last sound was that played to its end, in seconds. */
    lastLength?: number;
  }
}

test.beforeEach(async ({ page }) => {
  await page.addInitScript(() => {
    const NativeAudio = window.Audio;
    const addresses: string[] = [];
    window.sounds = [];
    window.heard = [];
    window.Audio = function () {
      const sound = new NativeAudio();
      sound.addEventListener("playing", () => {
        if (!addresses.includes(sound.src)) addresses.push(sound.src);
        window.heard.push(addresses.indexOf(sound.src) + 1);
      });
      sound.addEventListener("ended", () => (window.lastLength = sound.currentTime));
      window.sounds.push(sound);
      return sound;
    } as unknown as typeof Audio;
  });
  await page.goto("/");
  await expect(button(page, "播放")).toBeVisible();
});

/** The parts further down have buttons of the same names. */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).first();
const press = (page: Page, name: string | RegExp) => button(page, name).click();
/** Waits until these were heard first. A list goes on meanwhile. */
const expectHeard = (page: Page, order: number[]) =>
  expect
    .poll(async () => (await page.evaluate(() => window.heard)).slice(0, order.length))
    .toEqual(order);
const forgetHeard = (page: Page) => page.evaluate(() => void (window.heard.length = 0));
/** The elements that sound now, with their place in the sound and their speed. */
const sounding = (page: Page) =>
  page.evaluate(() =>
    window.sounds
      .filter((sound) => !sound.paused && !sound.ended)
      .map(({ currentTime, playbackRate }) => ({ currentTime, playbackRate })),
  );
const isSilent = async (page: Page) => {
  await expect(button(page, "播放")).toBeVisible();
  expect(await sounding(page)).toEqual([]);
};

test("a list plays through and begins again, until it is stopped", async ({ page }) => {
  await press(page, "播放");
  await expectHeard(page, [1, 2, 3, 1]);
  await press(page, "暫停");
  await isSilent(page);
});

test("a sound that is missing stops the list, and next goes on behind it", async ({
  page,
}) => {
  await press(page, "second missing");
  await press(page, "播放");
  await expect(page.getByText("2 / 3")).toBeVisible();
  await isSilent(page);

  await press(page, "下一個");
  await expect(page.getByText("3 / 3")).toBeVisible();
  await expectHeard(page, [1, 2]);
});

test("an item without an address is passed over in both directions", async ({ page }) => {
  await press(page, "second without address");
  await press(page, "播放");
  await expect(page.getByText("3 / 3")).toBeVisible();
  await press(page, "上一個");
  await expect(page.getByText("1 / 3")).toBeVisible();
});

test("a list of one repeats, and a list can play each sound three times", async ({
  page,
}) => {
  await press(page, "one sound");
  await press(page, "播放");
  await expectHeard(page, [1, 1, 1]);
  await press(page, "暫停");
  await isSilent(page);
  await forgetHeard(page);

  await press(page, "three sounds");
  await press(page, "重複次數 1");
  await press(page, "重複次數 2");
  await press(page, "播放");
  await expectHeard(page, [1, 1, 1, 2]);
});

test("another speed keeps the place", async ({ page }) => {
  await press(page, "long sound");
  await press(page, "播放");
  const place = async () => (await sounding(page))[0]?.currentTime;
  await expect.poll(place).toBeGreaterThan(1);
  await press(page, "播放速度 1.0");
  const [{ currentTime, playbackRate }] = await sounding(page);
  expect(playbackRate).toBe(1.2);
  expect(currentTime).toBeGreaterThan(1);

  await press(page, "下一個");
  await expectHeard(page, [1, 1]);
  expect((await sounding(page))[0].playbackRate).toBe(1.2);
});

test("whatever speaks last is the only one heard", async ({ page }) => {
  await press(page, "long sound");
  const order: number[] = [];
  for (const name of ["播放", "own clip 1", "own clip 2", "speaker 1", "speaker 2"]) {
    await press(page, name);
    order.push(order.length + 1);
    await expectHeard(page, order);
    expect(await sounding(page)).toHaveLength(1);
  }
  await expect(button(page, "播放")).toBeVisible();
  await expect(page.getByText("playing", { exact: true })).toBeHidden();

  // As fast as a finger can.
  await page.evaluate(() => {
    for (const name of ["speaker 1", "speaker 2", "speaker 1"]) {
      document.querySelector<HTMLElement>(`[aria-label="${name}"]`)?.click();
    }
  });
  await expectHeard(page, [1, 2, 3, 4, 5, 4]);

  await press(page, "missing");
  await expect(page.getByText("slot silent")).toHaveCount(3);
  expect(await sounding(page)).toEqual([]);
});

test("leaving the screen ends every sound, and coming back starts none", async ({
  page,
}) => {
  await press(page, "long sound");
  for (const name of ["播放", "own clip 1", "speaker 1"]) {
    await press(page, name);
    await expect.poll(() => sounding(page)).toHaveLength(1);
    await page.getByRole("button", { name: "搜尋" }).first().click();
    await expect.poll(() => sounding(page)).toEqual([]);
    await page.goBack();
    await isSilent(page);
  }
});

test("a speaker offline says so and asks for nothing", async ({ page, context }) => {
  await context.setOffline(true);
  await press(page, "speaker 1");
  await expect(page.getByRole("alertdialog")).toContainText(
    "連線失敗請確認網路連線狀態。",
  );
  expect(await page.evaluate(() => window.sounds)).toEqual([]);
});

test("a heart marks a book once, and a second press takes the mark away", async ({
  page,
}) => {
  const heart = page.getByRole("checkbox", { name: "我的最愛" }).first();
  const marks = () =>
    queryDatabase(page, "temp_user.db", "SELECT book_code, type FROM books_favorite");
  await expect.poll(() => marks().catch(() => null)).toEqual([]);

  await heart.click();
  await expect(heart).toBeChecked();
  expect(await marks()).toEqual([{ book_code: "WEN01", type: "word" }]);

  await heart.click();
  await expect(heart).not.toBeChecked();
  expect(await marks()).toEqual([]);
});

test("a take silences the rest, ends at its limit and can be heard", async ({ page }) => {
  await press(page, "own clip 1");
  await expect.poll(() => sounding(page)).toHaveLength(1);
  await press(page, "record");
  await expect(page.getByText("recording", { exact: true })).toBeVisible();
  expect(await sounding(page)).toEqual([]);

  await expect(page.getByText("a take", { exact: true })).toBeVisible();
  await expect(page.getByText("not recording")).toBeVisible();
  await page.evaluate(() => delete window.lastLength);
  await press(page, "play the take");
  await expect.poll(() => page.evaluate(() => window.lastLength)).toBeGreaterThan(2);
  await expect(page.getByRole("button", { name: "play the take" })).toBeVisible();
});
