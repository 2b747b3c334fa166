import { findPage } from "./findPage";

const pages = ["001", "005", "012"].map((page) => ({ page }));

test.each([
  ["5", "005"],
  ["05", "005"],
  ["005", "005"],
  [" 12 ", "012"],
  ["0005", undefined],
  ["7", undefined],
  ["", undefined],
])("%j", (typed, page) => {
  expect(findPage(pages, typed)?.page).toBe(page);
});
