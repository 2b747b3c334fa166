import { processorTime } from "../../../test/processorTime";
import { firstAddress, isUrl } from "./isUrl";

test.each([
  ["https://img.example.org/a-b/c_1.png?size=2&x=%20#top", true],
  ["HTTPS://IMG.EXAMPLE.ORG/A.PNG", true],
  ["http://127.0.0.1:8787/storage/a.jpg", true],
  ["httpexample.org", true],
  ["www.example.org/a.png", false],
  ["https://localhost/a.png", false],
  ["https://-a.example.org", false],
  ["https://example.org/a b.png", false],
  ["https://example.org/圖.png", false],
  ["https://example.org/?next=/a", false],
  ["file:///a.png", false],
  ["", false],
])("%s: %s", (text, is) => {
  expect(isUrl(text)).toBe(is);
});

test.each(["a", "a-", "a.", "1.", "/a", "//"])(
  "100,000 letters of %s answer at once",
  async (part) => {
    const text = `http://${part.repeat(100_000 / part.length)}!`;
    const time = await processorTime(() => expect(isUrl(text)).toBe(false));
    expect(time).toBeLessThan(5000);
  },
);

test("the first of several addresses", () => {
  expect(firstAddress("https://a.org/1.png|https://a.org/2.png")).toBe(
    "https://a.org/1.png",
  );
});
