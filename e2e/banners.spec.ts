import { expect, test } from "@playwright/test";
import type { Page } from "@playwright/test";
import { start, touch } from "./support";

async function dragMouse(page: Page, from: { x: number; y: number }, travel: number) {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(from.x + travel, from.y, { steps: 8 });
  await page.mouse.up();
}

test("one flick moves one banner, by finger and by mouse, and opens none", async ({
  page,
}) => {
  await start(page);
  await page.getByRole("button", { name: "單字學習" }).click();
  await expect(page.getByRole("heading", { name: "單字學習-最新上架" })).toBeVisible();
  const banner = (number: number) =>
    page.getByRole("button", { name: `強檔活動 ${number}` });
  await expect(banner(1)).toBeInViewport({ ratio: 0.9 });

  let shown = 0;
  for (const [travel, ms] of [
    [-60, 50],
    [-250, 100],
    [-300, 60],
    [120, 80],
    [200, 500],
  ]) {
    for (const isByMouse of [false, true]) {
      const from = { x: travel < 0 ? 340 : 50, y: 130 };
      if (isByMouse) await dragMouse(page, from, travel);
      else await touch(page, from, { x: travel }, ms);
      shown = (shown - Math.sign(travel) + 3) % 3;
      await expect(banner(shown + 1)).toBeInViewport({ ratio: 0.9 });
    }
  }
});

test("the pictures of the next banners are there before their turn", async ({ page }) => {
  await start(page);
  const pictures = page.getByRole("button", { name: /^強檔活動/ }).locator("img");
  await expect(pictures).not.toHaveCount(1);
  const areDrawn = () =>
    pictures.evaluateAll((all) =>
      all.every((picture) => (picture as HTMLImageElement).naturalWidth > 0),
    );
  await expect.poll(areDrawn, { timeout: 4000 }).toBe(true);
});
