import { expect, test } from "@playwright/test";
import type { Page } from "@playwright/test";
import { openWordList, queryDatabase, reach, startAsMember } from "./support";

const meanings: Record<string, string> = {
  표: "票",
  공항: "機場",
  길: "路",
  지하철: "地下鐵",
  버스: "公車",
  택시: "計程車",
};

test.beforeEach(async ({ page }) => {
  await startAsMember(page);
});

/** Which of the words and meanings the top card shows. The one beneath is hidden from readers. */
async function topCard(page: Page) {
  const seen = await page.locator("body").ariaSnapshot();
  const find = (texts: string[]) =>
    texts.find((text) =>
      new RegExp(`(^|[^가-힣一-龥])${text}($|[^가-힣一-龥])`, "m").test(seen),
    );
  return {
    word: find(Object.keys(meanings)) ?? "",
    meaning: find(Object.values(meanings)) ?? "",
  };
}

/** Draws the top card to a side by its word. */
async function drag(page: Page, word: string, distance: number) {
  const box = await page.getByText(word, { exact: true }).last().boundingBox();
  if (!box) throw new Error(`no card of ${word}`);
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + distance, y, { steps: 10 });
  await page.mouse.up();
}

const button = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true });
const message = (page: Page) => page.getByRole("alertdialog");

/** Opens the deck at a word, by the button behind its row. */
async function openDeck(page: Page, word: string) {
  await openWordList(page, "WKO02");
  await drag(page, word, -120);
  await page
    .getByText("單字卡", { exact: true })
    .filter({ visible: true })
    .first()
    .click();
  await expect(button(page, "意思對")).toBeVisible();
}

test("a round of cards by hand and by button, with one that comes back", async ({
  page,
}) => {
  await openDeck(page, "표");

  for (const word of ["표", "공항", "길", "지하철", "버스"]) {
    await expect.poll(async () => (await topCard(page)).word).toBe(word);
    const { meaning } = await topCard(page);
    const isOwn = meaning === meanings[word];
    if (word === "표") {
      // Let go early, the card falls back.
      await drag(page, word, 40);
    }
    await page.waitForTimeout(1000);
    if (word === "길") await button(page, isOwn ? "意思對" : "意思不對").click();
    else await drag(page, word, isOwn ? 160 : -160);
  }

  await expect.poll(async () => (await topCard(page)).word).toBe("택시");
  const { meaning } = await topCard(page);
  await page.waitForTimeout(1000);
  await drag(page, "택시", meaning === "計程車" ? -160 : 160);
  await expect(page.getByText("計程車").last()).toHaveCSS("color", "rgb(255, 0, 0)");
  await page.waitForTimeout(1300);
  await expect(message(page)).toBeHidden();
  await drag(page, "택시", 160);
  await expect(message(page)).toContainText("題目做完囉");

  await expect
    .poll(() =>
      queryDatabase(
        page,
        "user_42.db",
        `SELECT word, word_wrong_count AS wrong, word_correct_count AS "right"
         FROM words_record WHERE word_wrong_count > 0`,
      ),
    )
    .toEqual([{ word: "計程車", wrong: 1, right: 0 }]);
  await message(page).getByRole("button", { name: "確定" }).click();
  await expect(page.getByRole("checkbox").first()).toBeVisible();
});

test("a card tells all about its word, and lies there afterwards", async ({ page }) => {
  await openDeck(page, "표");
  const before = await topCard(page);
  await button(page, "+").filter({ visible: true }).click();
  const sheet = page.getByRole("dialog", { name: "표" });
  await expect(sheet.getByRole("heading", { name: "例句" })).toHaveCSS(
    "color",
    "rgb(15, 69, 130)",
  );
  await expect(sheet.getByRole("button", { name: "開始學習" })).toBeHidden();

  // Once it has come to rest, a press beside it closes it.
  await reach(sheet.getByRole("button", { name: "關閉" }));
  await page.mouse.click(195, 20);
  await expect(sheet).toBeHidden();
  expect(await topCard(page)).toEqual(before);
  await expect
    .poll(() =>
      queryDatabase(
        page,
        "user_42.db",
        "SELECT isView, isLike, word, notes FROM words_record",
      ),
    )
    .toEqual([{ isView: 1, isLike: 0, word: null, notes: null }]);
});

test("a word that was asked about while its card flies away stays on view", async ({
  page,
}) => {
  await openDeck(page, "표");
  const { meaning } = await topCard(page);
  const judge = button(page, meaning === meanings["표"] ? "意思對" : "意思不對");
  const plus = button(page, "+").filter({ visible: true });
  await judge.evaluate(
    (right, more) => {
      (right as HTMLElement).click();
      (more as HTMLElement).click();
    },
    (await plus.elementHandle())!,
  );

  await page.waitForTimeout(1000);
  await page
    .getByRole("dialog", { name: "표" })
    .getByRole("button", { name: "關閉" })
    .click();
  await expect.poll(async () => (await topCard(page)).word).toBe("공항");
});
