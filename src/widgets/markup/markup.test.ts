import { geneRubyFormat, geneRubyFormatNew, parseHTMLTextColor } from "./html";
import { outlineRows } from "./outlineRows";

const box =
  '<span style="color:#0F4582;border:1px #0F4582 solid;padding: 3px;text-align: center;">';
const title =
  '<span style="width:86px;height:24px"><span style="font-size:20px;font-weight:bold;line-height:32px;color:#BFD5E2">';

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

test("100,000 marks without a partner are no burden", () => {
  const started = performance.now();
  geneRubyFormat("《<{".repeat(33_333));
  outlineRows("<".repeat(100_000), "<", ">");
  expect(performance.now() - started).toBeLessThan(5000);
});
