import { expect, test } from "@playwright/test";
import type { Page } from "@playwright/test";
import { listen, openWordList, queryDatabase, speaking, startAsMember } from "./support";

const button = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true });
const heading = (page: Page, name: string) =>
  page.getByRole("heading", { name, exact: true });
const next = (page: Page) => button(page, "下一個單字").click();

/** Opens the page of a word in the list. */
async function open(page: Page, word: string) {
  const hearts = page.getByRole("checkbox");
  const names = await hearts.evaluateAll((all) =>
    all.map((heart) => heart.getAttribute("aria-label")),
  );
  const place = names.findIndex((name) => name?.endsWith(` ${word}`));
  await button(page, "+").nth(place).click();
  await expect(button(page, "下一個單字")).toBeVisible();
}

test.beforeEach(async ({ page }) => {
  await listen(page);
  await startAsMember(page);
});

test("the buttons step through the list as it is sorted", async ({ page }) => {
  await openWordList(page, "WEN01");
  await button(page, "排序 預設").click();
  await page.getByRole("radio", { name: "Z - A" }).click();
  await button(page, "確認").click();
  await open(page, "wake");

  await button(page, "上一個單字").click();
  await expect(heading(page, "wake")).toBeVisible();
  await next(page);
  await expect(heading(page, "umbrella")).toBeVisible();
  await next(page);
  await expect(heading(page, "share")).toBeVisible();

  await page.goBack();
  await open(page, "blanket");
  await next(page);
  await expect(page.getByRole("alertdialog")).toContainText("本關卡已結束");
  await page.getByRole("alertdialog").getByRole("button").click();
  await expect(button(page, "排序 Z - A")).toBeVisible();
});

test("one speaker at a time is heard, and none on the next page", async ({ page }) => {
  await openWordList(page, "WEN01");
  await open(page, "breakfast");

  const sentence = button(page, "播放").first();
  await sentence.click();
  await expect.poll(() => speaking(page)).toHaveLength(1);
  const [first] = await speaking(page);
  await button(page, "播放 US").click();
  await button(page, "播放 UK").click();
  await expect.poll(() => speaking(page)).not.toContain(first);
  await sentence.click();
  await expect.poll(() => speaking(page)).toEqual([first]);
  await next(page);
  expect(await speaking(page)).toEqual([]);
});

test("a note stays until it is cleared", async ({ page }) => {
  const note = page.getByRole("textbox");
  const stored = () =>
    queryDatabase(page, "user_42.db", "SELECT notes FROM words_record WHERE notes != ''");
  await openWordList(page, "WEN01");
  await open(page, "kitchen");

  await note.fill("  ");
  await button(page, "確認").click();
  await note.fill(" memo ");
  await button(page, "確認").click();
  await expect(button(page, "編輯")).toBeVisible();
  expect(await stored()).toEqual([{ notes: " memo " }]);
  await next(page);
  await expect(note).toHaveValue("");
  await button(page, "上一個單字").click();
  await expect(note).toHaveValue(" memo ");
  await expect(note).not.toBeEditable();

  await page.goBack();
  await open(page, "kitchen");
  await button(page, "編輯").click();
  await expect(note).toBeFocused();
  await note.fill("");
  await button(page, "完成").click();
  await expect(button(page, "確認")).toBeVisible();
  expect(await stored()).toEqual([]);
});

test("the second meaning of a Japanese expression stands below the first", async ({
  page,
}) => {
  await openWordList(page, "WJA01", "出門在外");
  await open(page, "荷物");
  const placeOf = (text: string) =>
    page.getByText(text, { exact: true }).last().boundingBox();
  const [first, second] = [
    await placeOf("名 行李（禮貌說法）"),
    await placeOf("名 累贅"),
  ];
  expect(second?.x).toBe(first?.x);
  expect(second?.y).toBeGreaterThan(first?.y ?? Infinity);
});

test.describe("on a narrow screen", () => {
  test.use({ viewport: { width: 320, height: 568 } });

  for (const [book, word] of [
    ["WEN03", "internationalization"],
    ["WDE01", "die Geschwindigkeitsbegrenzung"],
  ]) {
    test(`nothing about ${word} is cut off`, async ({ page }) => {
      await openWordList(page, book, book === "WDE01" ? "出門搭車" : undefined);
      await open(page, word);
      await expect(heading(page, word)).toBeInViewport();

      const beyond = await heading(page, word).evaluate((head) => {
        const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
        const texts: Range[] = [];
        while (walker.nextNode()) {
          const text = document.createRange();
          text.selectNodeContents(walker.currentNode);
          texts.push(text);
        }
        const top = head.getBoundingClientRect().top;
        return [...texts, ...document.querySelectorAll("svg")]
          .map((part) => ({ box: part.getBoundingClientRect(), text: String(part) }))
          .filter(({ box }) => box.top >= top && box.right > innerWidth);
      });
      expect(beyond).toEqual([]);
    });
  }
});
