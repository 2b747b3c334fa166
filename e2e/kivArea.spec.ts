/*
 * Plays through the KIV area as a user would: the sample clips on a book page, the swipe through
 * new books, the ranked and filtered lists, and the shelf of scanned albums. Where sound matters,
 * listen is called before the app starts, and the checks then read what is speaking at that
 * moment. Outcomes are looked up behind the screen too, in the member's database and among the
 * stored albums, because a page can look right before its data is.
 */
import { expect, test } from "@playwright/test";
import type { Page } from "@playwright/test";
import { albumsOf, scan, withCamera } from "./camera";
import {
  changeContent,
  listen,
  openFromMenu,
  queryDatabase,
  reach,
  speaking,
  start,
  startAsMember,
  touch,
} from "./support";

const area = "KIV 隨書影音";
const rhythm = "聽見英文的節奏";
const button = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole("heading", { name });
/**
 * Looks inside the alert dialog alone, so a button of the same name on the page behind it is not
 * pressed.
 */
const answer = (page: Page, name: string) =>
  page.getByRole("alertdialog").getByRole("button", { name, exact: true }).click();

const openBook = (page: Page, params: string) =>
  page.evaluate((code) => {
    // The params carry the book's code, and the event is dispatched on window inside the page, so
    // no real push message is needed.
    const detail = { destination: "kiv_book", params: code };
    window.dispatchEvent(new CustomEvent("push", { detail }));
  }, params);

/** The sample clip that is heard, by the end of its name. */
const clip = async (page: Page) =>
  (await speaking(page)).pop()?.replace(/.*_|[.]mp3$/g, "");
const endClip = (page: Page) =>
  page.evaluate(() => {
    // Jumps to a tenth of a second before the end, so that the clip finishes by itself and the app
    // sees a natural ending. The clip must have loaded its duration by then, since setting
    // currentTime to NaN throws.
    const { sound } = window.begun[window.begun.length - 1];
    sound.currentTime = sound.duration - 0.1;
  });

test("sample clips follow each other, and go on with the one that was stopped", async ({
  page,
}) => {
  await listen(page);
  await startAsMember(page);
  await openBook(page, "KIVTEST000004");
  const [play, pause] = [button(page, "播放"), button(page, "暫停")];

  // Polls because a clip starts some time after the press. A file ending in _2.mp3 is reduced to
  // "2", and silence gives undefined, as pop finds nothing in an empty list.
  const expectClip = (number: string | undefined) =>
    expect.poll(() => clip(page)).toBe(number);

  await play.click();
  await expectClip("1");
  await endClip(page);
  await expectClip("2");
  await pause.click();
  await expectClip(undefined);
  // Playing after a pause must take up clip 2 again and not go back to clip 1.
  await play.click();
  await expectClip("2");
  await endClip(page);
  await expectClip("3");
  await endClip(page);
  // After the third clip the button offers to play again: the row of clips ends here and does not
  // start over.
  await expect(play).toBeVisible();

  // A push message may name another book while this one is open.
  await page.route("**/KIVTEST000002_1.mp3", (route) => route.abort());
  await openBook(page, "KIVTEST000002");
  await expect(heading(page, "日語五十音有聲書")).toBeVisible();
  // The request for this book's first clip is aborted, so the page must be left offering 播放 and
  // not stuck on 暫停.
  await play.click();
  await expect(play).toBeVisible();

  const marks = () =>
    queryDatabase(page, "user_42.db", "SELECT book_code, type FROM books_favorite");
  const heart = page.getByRole("checkbox", { name: "我的最愛" });
  await heart.click();
  await expect(heart).toBeChecked();
  // The table is read once, without polling, so the row has to be written by the time the heart
  // shows as checked.
  expect(await marks()).toEqual([{ book_code: "KIVTEST000002", type: "voice" }]);
  await heart.click();
  await expect(heart).not.toBeChecked();
  expect(await marks()).toEqual([]);
});

test("a swipe to the next new book is followed by silence", async ({ page }) => {
  await listen(page);
  await start(page);
  await openFromMenu(page, area, "最新上架");
  await button(page, "播放").first().click();
  await expect.poll(() => speaking(page)).toHaveLength(1);

  const { x, y } = (await page.getByText("新書有聲").boundingBox())!;
  // The finger lands 150 pixels right of the label's left edge and moves 140 to the left, so it
  // ends 10 pixels from that edge.
  await touch(page, { x: x + 150, y }, { x: -140 }, 150);
  await expect(page.getByText("編輯推薦")).toBeInViewport();
  await expect.poll(() => speaking(page)).toEqual([]);
});

test("the lists show what is published, in pairs, and what a filter finds", async ({
  page,
}) => {
  await start(page);
  await openFromMenu(page, area, "熱門排行");
  await expect(heading(page, "KIV-熱門排行")).toBeVisible();
  await expect(page.getByText("1.", { exact: true })).toBeVisible();
  // toBeHidden also holds for an element that does not exist, so this passes when the ranking
  // stops at ten.
  await expect(page.getByText("11.", { exact: true })).toBeHidden();

  const choose = async (picker: string, option: string) => {
    await button(page, picker).click();
    await page.getByRole("dialog").getByText(option, { exact: true }).click();
    await button(page, "確認").click();
  };
  await choose("語系", "德語");
  await expect(page.getByText("2.", { exact: true })).toBeHidden();
  await expect(button(page, "德語的數字與時間")).toBeVisible();
  // The filters add up: 旅行 is looked for among the German books alone, and nothing is left.
  await choose("標籤", "旅行");
  await expect(page.getByText("您輸入的內容我們查不到!")).toBeVisible();
  await button(page, "最新影片").click();
  // A Spanish title would not pass the filter 德語, so the choices made for the ranking must not
  // follow the user into this list.
  await expect(button(page, "走進市場學西班牙文")).toBeVisible();

  // With left at 3, codes above KIVTEST000003 are hidden, and rank 2 shows but not rank 3; with
  // left at 1, rank 1 stands alone. The larger number comes first because the updates only hide
  // books: what the first round hid stays hidden in the second.
  for (const [left, shown] of [
    [3, 2],
    [1, 1],
  ]) {
    await changeContent(
      page,
      `UPDATE books SET visible = 0 WHERE area = 'kiv' AND code > 'KIVTEST00000${left}'`,
    );
    await openFromMenu(page, area, "熱門排行");
    await expect(page.getByText(`${shown}.`, { exact: true })).toBeVisible();
    await expect(page.getByText(`${shown + 1}.`, { exact: true })).toBeHidden();
  }
});

test("scanned albums are found in all clouds, and leave the phone one by one", async ({
  page,
}) => {
  const link = "https://shop.example.org/books/download_app#abcdKIVTEST000001";
  const player = button(page, "我的音檔");
  const backFromPlayer = async () => {
    await expect(button(page, "001-01")).toBeVisible();
    await button(page, "返回").last().click();
    // Leaving the player asks what to do with the sound. Choosing to play on keeps the 我的音檔
    // button, which is checked later.
    await answer(page, "繼續播放");
  };
  await withCamera(page);
  await startAsMember(page);
  await scan(page, `${link}+AAA+001+1`);
  await backFromPlayer();
  await button(page, "熱門排行").click();
  // The same book with another middle part, so that the shelf holds two albums under one title.
  await scan(page, `${link}+ABA+001+1`);
  await backFromPlayer();
  await expect(heading(page, "KIV-熱門排行")).toBeVisible();
  await expect(player).toBeVisible();

  await openFromMenu(page, "購買紀錄", "我的雲端");
  await expect(button(page, rhythm)).toBeVisible();
  await page.getByText("查看全部 >").click();
  await expect(page.getByText("類型-音檔")).toBeVisible();
  await button(page, "返回").last().click();
  await expect(heading(page, "KIV-我的雲端")).toBeVisible();

  const disc = button(page, rhythm).last();
  const hold = async () => {
    const { x, y } = await reach(disc);
    await touch(page, { x: x + 20, y: y + 60 }, {}, 800);
  };
  await hold();
  await answer(page, "刪除慢速");
  await expect(page.getByText("確定要移除？")).toBeVisible();
  await answer(page, "確定");
  // Polled, as the files may go a little after the dialog closes. The disc stays on the shelf
  // while one album is left.
  await expect.poll(() => albumsOf(page, "KIVTEST000001")).toEqual(["KIVTEST000001-A"]);
  await expect(disc).toBeVisible();
  // The player closes as well: it may have played the album that is gone.
  await expect(player).toBeHidden();

  // Makes deletion fail inside the page. A function cannot be passed out of the page as a value,
  // so a handle keeps the original until it is put back below.
  const remove = await page.evaluateHandle(() => {
    const { removeEntry } = FileSystemDirectoryHandle.prototype;
    FileSystemDirectoryHandle.prototype.removeEntry = () => Promise.reject(new Error());
    return removeEntry;
  });
  await hold();
  // With one album left there is no slow version to choose, and the first dialog already asks for
  // confirmation.
  await answer(page, "確定");
  await expect(page.getByRole("alertdialog")).toContainText("異常錯誤請聯繫客服");
  await answer(page, "確定");
  await expect(disc).toBeVisible();

  await remove.evaluate((removeEntry) => {
    FileSystemDirectoryHandle.prototype.removeEntry = removeEntry;
  });
  await hold();
  await answer(page, "確定");
  await expect(page.getByText("您的CD櫃是空的喔!").last()).toBeVisible();
  await expect(page.getByText("查看全部 >")).toHaveCount(0);
  // Once the last album is gone the answer is null, not an empty list.
  await expect.poll(() => albumsOf(page, "KIVTEST000001")).toBeNull();
});
