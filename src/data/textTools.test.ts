import {
  _filterJpWord,
  checkedCurrentItem,
  hintCount,
  lettersOf,
  numAddComma,
  processLen,
  reOptions,
} from "./textTools";

test.each([
  ["《漢字-かんじ》です", "漢字です"],
  ["《今日-きょう》は《晴-は》れ", "今日は晴れ"],
  ["ice-cream 》 x", "ice-cream  x"],
  ["《言葉》", "言葉"],
  [null, ""],
])("%s without its readings", (text, base) => {
  expect(_filterJpWord(text)).toBe(base);
});

test.each([
  ["a|b|c|d|e", " c ", ["a", "b", "c", "d"]],
  ["|a| c", "c", ["a", "c"]],
  [undefined, "c ", ["c"]],
])("the choices out of %s for %s", (options, answer, choices) => {
  expect(reOptions(options, answer).sort()).toEqual(choices);
});

test("a letter keeps its marks", () => {
  expect(lettersOf("ไก่ น้ำ")).toEqual(["ไ", "ก่", " ", "น้ำ"]);
  expect(lettersOf("cafe\u0301")).toEqual(["c", "a", "f", "é"]);
  expect(lettersOf("")).toEqual([]);
});

test("figures", () => {
  expect([4, 5, 8, 11, 20, 35, 36].map(hintCount)).toEqual([1, 2, 3, 5, 6, 8, 36]);
  expect([processLen(0, 5), processLen(4, 5), processLen(40, null)]).toEqual([
    0, 1.25, 0,
  ]);
  expect([120, 1234.5, 9876543].map(numAddComma)).toEqual([
    "120",
    "1,234.5",
    "9,876,543",
  ]);
});

test("only the current item is marked", () => {
  const items = [{ name: "15" }, { name: "30 分" }];
  expect(checkedCurrentItem(items, "30")).toEqual([
    { name: "15" },
    { name: "30 分", checked: true },
  ]);
  expect(checkedCurrentItem(items, "ZH_TW")).toEqual(items);
});
