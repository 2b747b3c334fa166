import { isSameContent, writeBytes } from ".";

let mockRoom = Infinity;

jest.mock("expo-file-system", () => ({
  Paths: { document: { uri: "file:///documents" }, cache: { uri: "file:///cache" } },
  Directory: class {
    create() {}
  },
  /** Android's: on a full disk it keeps a part, without an error. */
  File: class {
    size = 0;
    sum: string;
    constructor(_root: string, path: string) {
      this.sum = `sum of ${path.split("/").pop()}`;
    }
    info({ md5 }: { md5?: boolean }) {
      return md5 ? { md5: this.sum } : {};
    }
    write(bytes: Uint8Array) {
      this.size = Math.min(bytes.length, mockRoom);
    }
  },
}));

test("a file that is cut off for want of room counts as not written", async () => {
  const sound = new Uint8Array(100);
  await writeBytes("/documents/voice.m4a", sound);
  mockRoom = 60;
  await expect(writeBytes("/documents/voice.m4a", sound)).rejects.toThrow("not whole");
});

test("files are compared without being loaded", async () => {
  expect(await isSameContent("/new/a.zip", "/last/a.zip")).toBe(true);
  expect(await isSameContent("/new/a.zip", "/last/a.mp3")).toBe(false);
});
