import { parseWebVtt } from "./webVtt";

test("cues are read as plain text, and all else is left out", () => {
  const file = `WEBVTT - a lesson

NOTE 00:01 is no time

STYLE
::cue { color: red }

1
00:01.500 --> 00:00:04.000 align:start
<v Ann>Tea &amp; <i>cake</i>
for two

01:00:00.000 --> 01:00:02.250
Bye.
`;
  const cues = [
    { from: 1.5, to: 4, text: "Tea & cake\nfor two" },
    { from: 3600, to: 3602.25, text: "Bye." },
  ];
  expect(parseWebVtt(file)).toEqual(cues);
  expect(parseWebVtt(file.replaceAll("\n", "\r\n"))).toEqual(cues);
  expect(parseWebVtt("<html>not found</html>")).toEqual([]);
});
