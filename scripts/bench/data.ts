/*
 * Runs the measurements that the gallery page offers and prints each as a ratio to the plain
 * library, with the times behind it. Both sides are timed within one call.
 */
import { print } from "./tools";
import type { Bench } from "./tools";

/** The databases, beside the plain library in the same run. */
export async function measureData({ browser, galleryOrigin }: Bench) {
  const page = await browser.newPage();
  await page.goto(galleryOrigin);
  // The page sets its measures by script, so a call right after loading could come too early.
  await page.waitForFunction(() => window.measures);
  const rows = await page.evaluate(() => window.measures.rows());
  // Below 1 the app is quicker: 300 ms against 200 ms gives 1.50.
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
  await page.close();
}

declare global {
  interface Window {
    measures: {
      rows: () => Promise<{ app: number; library: number }>;
      wordBook: () => Promise<Record<"install" | "plain" | "pause", number>>;
    };
  }
}
