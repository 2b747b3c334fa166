import { strToU8, zipSync } from "fflate";
import { openEntry, readEntries } from "./archive";

const packed = zipSync({
  "音/課文.txt": strToU8("こんにちは".repeat(100)),
  "stored.txt": [strToU8("as it is"), { level: 0 }],
});

test("finds the files behind a comment and unpacks them", async () => {
  // The last two bytes of a zip give the length of the comment that follows.
  const withComment = new Uint8Array([...packed.slice(0, -2), 5, 0, ...strToU8("hello")]);
  const zip = new Blob([withComment]);

  const entries = await readEntries(zip);
  const texts = await Promise.all(
    entries.map(async (entry) => new Response(await openEntry(zip, entry)).text()),
  );

  expect(entries.map(({ name }) => name)).toEqual(["音/課文.txt", "stored.txt"]);
  expect(texts).toEqual(["こんにちは".repeat(100), "as it is"]);
});

test.each([
  ["an error page", strToU8("<html>Not found</html>")],
  ["a zip that was cut off", packed.slice(0, -30)],
  ["nothing", new Uint8Array()],
])("refuses %s", async (_, bytes) => {
  await expect(readEntries(new Blob([new Uint8Array(bytes)]))).rejects.toThrow();
});
