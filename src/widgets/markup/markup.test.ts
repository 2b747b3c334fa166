import { processorTime } from "../../../test/processorTime";
import { geneRubyFormat, geneRubyFormatNew, parseHTMLTextColor } from "./html";
import { markedLines } from "./markedLines";
import { outlineRows } from "./outlineRows";
import { phrases } from "./phrases";

const box =
  '<span style="color:#0F4582;border:1px #0F4582 solid;padding: 3px;text-align: center;">';
const title =
  '<span style="width:86px;height:24px"><span style="font-size:20px;font-weight:bold;line-height:32px;color:#6E6E6E">';

test.each([
  ["《日-に》", "<ruby>日<rt>に</rt></ruby>"],
  [
    "{《食-た》べる}〔x〕",
    '<span style="color:#0F4582;"><ruby>食<rt>た</rt></ruby>べる</span><u>x</u>',
  ],
  ["《a-b-c》|《日》", "<ruby>a<rt>b</rt></ruby><br>日"],
  ["x<y>【b】", `x${box}y</span>${title} — b — </span></span>`],
  ["ab《cd", "ab《cd"],
  ["1 < 2 } {", "1 &lt; 2 } {"],
  ["<img src=x onerror=alert(1)>", `${box}img src=x onerror=alert(1)</span>`],
])("%s becomes HTML", (text, html) => {
  expect(geneRubyFormat(text, 24)).toBe(`<label style="font-size:24px;">${html}</label>`);
  expect(geneRubyFormatNew({ content: text })).toBe(
    `<label style="font-size:32px;color:black;line-height:32px;font-weight:400">${html}</label>`,
  );
});

test("no text gives no label", () => {
  expect([geneRubyFormat(""), geneRubyFormatNew({ content: null })]).toEqual(["", ""]);
});

test("marks of a caller's own may be long", () => {
  expect(parseHTMLTextColor("a<color>b</color>c", "red", "<color>", "</color>")).toBe(
    'a<span style="color:red;">b</span>c',
  );
});

test.each([
  ["a<b>c|<d>", ["a", ["b"], "c"], [["d"]]],
  ["<<>a>|b<c", [["<"], "a>"], ["b<c"]],
])("%s is cut into rows of text and boxes", (content, ...rows) => {
  const cut = outlineRows(content, "<", ">");
  expect(
    cut.map((row) => row.map(({ kind, text }) => (kind === "box" ? [text] : text))),
  ).toEqual(rows);
});

test.each([
  ["《日-に》|本", [{ text: "日", reading: "に" }], [{ text: "本" }]],
  [
    "{《食-た》べる}。",
    [
      { text: "食", reading: "た", isKey: true },
      { text: "べる", isKey: true },
      { text: "。" },
    ],
  ],
  ["《{食}-た》", [{ text: "食", reading: "た", isKey: true }]],
  ["《a-b-c》《日》", [{ text: "a", reading: "b" }, { text: "日" }]],
  [
    "【例】〔x〕",
    [
      { text: "例", isTitle: true },
      { text: "x", isUnderlined: true },
    ],
  ],
  ["<名>", [{ text: "名", box: 1 }]],
  ["《a}", [{ text: "《" }, { text: "a" }, { text: "}" }]],
])("%s is read into lines of runs", (text, ...lines) => {
  // Looks that ended stay behind as false.
  const read = markedLines(text).map((line) =>
    line.map((run) =>
      Object.fromEntries(Object.entries(run).filter(([, value]) => value)),
    ),
  );
  expect(read).toEqual(lines);
});

test.each([
  "《冷-つめ》たい/お《茶-ちゃ》を/{《飲-の》みました}。/《朝-あさ》ご《飯-はん》",
  "第二類/動詞/（一段動/詞）：/《食-た》べる/→/《食-た》べます。",
  "この/《近-ちか》くに/コンビニは/ありますか。/《地図-ちず》を/《見-み》せてもらえますか。",
  "《中-なか》にぼうしが/ありませんでしたか。",
  "ラーメンを/「〔ドイツ語〕」/の/《食堂-しょくどう》で/plan\u00A0/B/<他動>/<詞>",
])("%s breaks only there", (text) => {
  const line = markedLines(text.replaceAll("/", "").replace("\u00A0", " "))[0];
  const found = phrases(line).map((phrase) => phrase.map((run) => run.text).join(""));
  const expected = text.split("/").map((part) => markedLines(part)[0]);
  expect(found).toEqual(expected.map((part) => part.map((run) => run.text).join("")));
});

test("100,000 marks without a partner are no burden", async () => {
  const time = await processorTime(() => {
    geneRubyFormat("《<{".repeat(33_333));
    outlineRows("<".repeat(100_000), "<", ">");
    phrases(markedLines("《<{".repeat(33_333))[0]);
  });
  expect(time).toBeLessThan(5000);
});
