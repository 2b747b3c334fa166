import { picturesIn, readableTime, threadEntries } from "./threadEntries";

const at = (day: number, time: string) => new Date(`2026-03-0${day}T${time}`).getTime();

test.each([
  ["09:05", "上午 09:05"],
  ["00:30", "上午 00:30"],
  ["12:10", "下午 12:10"],
  ["13:45", "下午 01:45"],
  ["23:59", "下午 11:59"],
])("%s reads %s", (time, expected) => {
  expect(readableTime(at(4, time))).toBe(expected);
});

test("each day begins with a line, and pictures keep their order", () => {
  const item = { id: 1, attach: [], beUser: false };
  const entries = threadEntries({
    id: 1,
    title: "",
    items: [
      {
        ...item,
        createDate: at(4, "09:00"),
        beUser: true,
        content: "",
        attach: ["https://a.example.org/1.png"],
      },
      {
        ...item,
        createDate: at(4, "23:59"),
        content: `<p><img alt="a" data-src="no" src="https://a.example.org/2.png?a=1&amp;b=2">
          <IMG SRC='https://a.example.org/3.png'><img alt="src"></p>`,
      },
      { ...item, createDate: at(5, "00:01"), content: "" },
    ],
  });
  expect(entries.map(({ kind }) => kind)).toEqual([
    "day",
    "member",
    "service",
    "day",
    "service",
  ]);
  expect(picturesIn(entries)).toEqual([
    "https://a.example.org/1.png",
    "https://a.example.org/2.png?a=1&b=2",
    "https://a.example.org/3.png",
  ]);
});
