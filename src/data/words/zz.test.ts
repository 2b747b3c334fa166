import { openUserDatabase, script } from "../../../test/wordBooks";
import ShareDataService from "../ShareDataService";
import { installWordBook } from "./wordBookInstaller";
import { scriptRows } from "./scriptRows";
import { wordColumns, wordColumnDefinition } from "./wordColumns";
test("speed", async () => {
  const cols = wordColumns(1);
  const words = Array.from({ length: 5000 }, (_, i) =>
    cols.map((c, k) =>
      c === "level_code"
        ? String(1 + Math.floor(i / 100))
        : c === "level_name"
          ? "L"
          : c === "word_code"
            ? "w" + i
            : c === "word_position"
              ? i
              : k % 2
                ? ""
                : `some text ${i} with it's 意思 number ${k}`,
    ),
  );
  const tcols = [
    "level_code",
    "word_code",
    "word",
    "type",
    "question",
    "option",
    "answer",
    "mp3_url",
  ];
  const tests = Array.from({ length: 25000 }, (_, i) => [
    "1",
    "w" + (i % 5000),
    "word",
    "creading",
    "the question " + i,
    "aaa|bbb|ccc",
    "ddd",
    "http://127.0.0.1:8787/storage/sounds/en/" + i + ".mp3",
  ]);
  const ws = script("book_B_words", cols, words),
    ts = script("book_B_tests", tcols, tests);
  console.log(ws.length, ts.length);
  for (let r = 0; r < 3; r++) {
    await openUserDatabase();
    let t = performance.now();
    for (const _ of scriptRows(ws, '"book_B_words"', cols));
    for (const _ of scriptRows(ts, '"book_B_tests"', tcols));
    const parse = performance.now() - t;
    t = performance.now();
    let loaded = 0;
    await installWordBook(
      { code: "B", language_code: 1, lastUpdateTimeWordBook: "" },
      ws,
      ts,
      () => {
        loaded = performance.now() - t;
      },
    );
    const install = performance.now() - t;
    await openUserDatabase();
    t = performance.now();
    await ShareDataService.userdb!.transaction(async (h) => {
      await h.executeSql(
        `CREATE TABLE w (${cols.map(wordColumnDefinition)}, PRIMARY KEY(word_code))`,
      );
      await h.executeSql(
        `CREATE TABLE t (id INTEGER PRIMARY KEY AUTOINCREMENT, ${tcols.map((c) => `${c} TEXT`)})`,
      );
      for (let i = 0; i < 5000; i += 200) {
        const b = words.slice(i, i + 200);
        await h.executeSql(
          `INSERT INTO w VALUES ${b.map((r) => `(${r.map(() => "?")})`)}`,
          b.flat(),
        );
      }
      for (let i = 0; i < 25000; i += 1000) {
        const b = tests.slice(i, i + 1000);
        await h.executeSql(
          `INSERT INTO t (${tcols}) VALUES ${b.map((r) => `(${r.map(() => "?")})`)}`,
          b.flat(),
        );
      }
    });
    console.warn(
      JSON.stringify({ parse, loaded, install, direct: performance.now() - t }),
    );
  }
}, 60000);
