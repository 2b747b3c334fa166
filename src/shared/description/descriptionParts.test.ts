import { descriptionParts } from "./descriptionParts";

const parts = (html: string) =>
  descriptionParts(html, ["https://video.example.org", "https://v.example.org"]);
const text = (content: string) => ({ kind: "text", content });
const video = (content: string) => ({ kind: "video", content });

test("players of the video site come out of the text, each at its place", () => {
  const player = `<iframe width="560" src="https://video.example.org/embed/a?x=1&amp;y=2"></iframe>`;
  const short = "<IFRAME src='//v.example.org/b'>";
  expect(parts(`<p>1</p>${player}<p>2</p>${short}`)).toEqual([
    text("<p>1</p>"),
    video("https://video.example.org/embed/a?x=1&y=2"),
    text("<p>2</p>"),
    video("https://v.example.org/b"),
  ]);
});

test.each([
  '<iframe src="http://video.example.org/a"></iframe>',
  '<iframe src="https://video.example.org.evil.test/a"></iframe>',
  '<iframe src="https://evil.test/?https://video.example.org/"></iframe>',
  '<iframe src="javascript:alert(1)//https://video.example.org/"></iframe>',
  '<iframe data-src="https://video.example.org/a" src="/a"></iframe>',
])("%s stays in the text", (html) => {
  expect(parts(html)).toEqual([text(html)]);
});
