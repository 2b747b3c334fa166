import { pagesOf } from "./albumPages";

test("tracks go to their pages, and other files are left out", () => {
  const names = [
    ".DS_Store",
    "KIVTEST000001+AAA+001+01.mp3",
    "KIVTEST000001+AAA+001+02.mp3",
    "KIVTEST000001+AAA+010+01.mp3",
    "KIVTEST000001+ABA+011+01.mp3",
    "KIVTEST000001+AAA+012+01.txt",
  ];
  const pages = pagesOf(names, { serialNumber: "KIVTEST000001", version: "AAA" }, null);
  expect(
    pages.map(({ page, tracks }) => [page, tracks.map(({ title }) => title)]),
  ).toEqual([
    ["001", ["001-01", "001-02"]],
    ["010", ["010-01"]],
  ]);
});
