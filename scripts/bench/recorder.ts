import type { Page } from "@playwright/test";
import { median, openApp, pressToSight, print } from "./tools";
import type { Bench } from "./tools";

const press = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).click();

/** How soon the recorder listens, in the form for an own sentence and with the permission given. */
export async function measureRecorder(bench: Bench) {
  const page = await openApp(bench);
  await press(page, "分類");
  for (const name of ["會話", "自建句子庫"])
    await page.getByRole("dialog").getByRole("button", { name }).click();
  await press(page, "建立句子庫");
  await page.getByRole("textbox").fill("bench");
  await press(page, "新增");
  await press(page, "確定");
  await press(page, "bench 0/20");
  await press(page, "新增句子");

  const times: number[] = [];
  for (let round = 0; round < 10; round++) {
    await page.getByRole("button", { name: "點我錄音" }).waitFor();
    // The button's faces have to come to rest.
    await page.waitForTimeout(1000);
    const [idle, recording] = ["點我錄音", "錄音中"].map(
      (name) => `[aria-label=${name}]`,
    );
    times.push(await pressToSight(page, idle, recording));
    await page.waitForTimeout(1000);
    await press(page, "錄音中");
  }
  print("The recorder listens after", `${median(times).toFixed(0)} ms`);
  await page.context().close();
}
