/*
 * Counts the frames dropped while a support thread with pictures opens. The thread is made up here
 * and answers the app's request, while its pictures come from the running service.
 */
import { beginFrameCount, endFrameCount, framesText, openApp, print } from "./tools";
import type { Bench } from "./tools";

const covers = ["WEN01", "WJA01", "WKO01", "WEN02"];

/** A thread of five questions and five replies, with a picture in each. */
function thread(serviceOrigin: string) {
  // The four covers take turns, so index 4 has the first again.
  const picture = (index: number) =>
    `${serviceOrigin}/storage/pictures/covers/${covers[index % covers.length]}.jpg`;
  // The first question has no main one, and the other four point to its id, 1. A reply's time is
  // one more than its question's, so the ten messages have ten different times in order. A
  // question shows the cover after its reply's.
  return Array.from({ length: 5 }, (_, index) => ({
    id: index + 1,
    mainID: index === 0 ? 0 : 1,
    title: "Sound",
    questions: "I still hear nothing.",
    questionsTime: index * 3_600_000,
    report: `<p>Please try this:</p><img src="${picture(index)}">`,
    reportTime: index * 3_600_000 + 1,
    isReport: 1,
    isDone: 0,
    imagesURL: picture(index + 1),
  }));
}

export async function measureMessages(bench: Bench) {
  const results = thread(bench.serviceOrigin);
  const page = await openApp(bench, {
    member: "42",
    prepare: (opening) =>
      opening.route("**/querySupportMember", (route) =>
        route.fulfill({ json: { status: 200, results } }),
      ),
  });
  await page.getByRole("button", { name: "會員專區" }).click();
  await page.getByRole("button", { name: "聯絡客服" }).click();
  await page.getByRole("tab", { name: "客服回覆" }).click();
  const open = page.getByRole("button", { name: "查看回覆" });
  await open.waitFor();

  // The count starts before the press, so that the opening itself is part of it.
  await beginFrameCount(page);
  await open.click();
  // The last of its parts has come in.
  await page.waitForTimeout(4000);
  const frames = await endFrameCount(page);
  print("Frames dropped while a thread of ten messages opens", framesText(frames));
  await page.context().close();
}
