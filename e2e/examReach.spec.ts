import { expect, test } from "@playwright/test";
import { tone } from "../src/app/gallery/tone";
import { button, option, sit } from "./examSteps";

const options = ["At work", "At home", "On a train", "In a shop"];
const part = { part: "PART 1", category: "listening", audio_url: tone(300, 0.1) };
const content = ["11", "12", "13"].map((code) => ({
  code,
  options,
  answer: "A",
  analyze: { question: "Where are they?" },
}));
const picture = "http://127.0.0.1:8787/none.png";
const letters = { ...part, type: "1", code: "1", answer: "A", image_url: picture };
const recordedSet = { ...part, type: "3", code: "2", content };
const passages = {
  ...part,
  type: "7",
  code: "3",
  article: [{ article: "<p>A long story.</p>".repeat(30), image_url: "" }],
  content,
};

test.use({ viewport: { width: 390, height: 664 } });

test("in a phone's browser, the answers and the other questions are in reach", async ({
  page,
}) => {
  await sit(page, "練習模式", [letters, recordedSet, passages]);
  await expect(button(page, "放大圖片")).toBeInViewport({ ratio: 1 });
  await expect(option(page, 3)).toBeInViewport({ ratio: 1 });

  await button(page, "下一題").click();
  await expect(option(page, 3)).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole("tab", { name: "13" })).toBeInViewport({ ratio: 1 });

  await button(page, "下一題").click();
  await expect(option(page, 0)).toBeInViewport({ ratio: 1 });
});
