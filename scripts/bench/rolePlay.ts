/*
 * Measures the silence between lines that a partner speaks in a row. The service's own dialogue is
 * rearranged on its way to the app, so that the user's part comes last.
 */
import type { Page } from "@playwright/test";
import { median, nextSilence, noteSilences, openApp, print } from "./tools";
import type { Bench } from "./tools";

/** A dialogue whose partner has many lines in a row, spoken as the service has them. */
export async function measureRolePlay(bench: Bench) {
  const page = await openApp(bench, {
    prepare: (opened) => prepare(opened, bench),
  });
  const press = (name: string | RegExp) =>
    page.getByRole("button", { name }).filter({ visible: true }).last().click();
  await page.getByRole("button", { name: "情境會話" }).first().click();
  await press("英文會話");
  await press("開始學習");
  await page.getByRole("radio", { name: "會話" }).click();
  await press("確認");
  await press(/^01/);
  await press(/^08/);
  await press("會話練習");
  await press("Me");

  const silences: number[] = [];
  while (silences.length < 5) silences.push(await nextSilence(page));
  print("Silence between two lines of a partner", `${median(silences).toFixed(0)} ms`);
  await page.context().close();
}

async function prepare(page: Page, { serviceOrigin }: Bench) {
  await page.addInitScript(noteSilences);
  await page.route("**/conversation/getItemData*", async (route) => {
    const { pathname, search } = new URL(route.request().url());
    // This request is sent from outside the page, where the browser's rule for the service's
    // address doesn't hold. It therefore goes to the real origin, with the path and query kept.
    const response = await route.fetch({ url: serviceOrigin + pathname + search });
    const answer = await response.json();
    // The first line moves to the end and becomes "Me", the others "Partner": A, B, C, D turns
    // into B, C, D, A. Choosing "Me" then leaves a run of partner lines before the user's turn.
    const [first, ...others] = answer.results.data.conversationData;
    const partner = others.map((line: object) => ({ ...line, character: "Partner" }));
    answer.results.data.conversationData = [...partner, { ...first, character: "Me" }];
    await route.fulfill({ json: answer });
  });
}
