import { readBookCode } from "./bookCode";

const link = "https://shop.example.org/books/download_app#";

test.each<[string, string | null]>([
  [`${link}abcdKIVTEST000001+AAA+002+1`, "KIVTEST000001 AAA 002"],
  [
    `${link.replace("https", "http")}abcdKIVTEST000001+ACA+010+1`,
    "KIVTEST000001 ACA 010",
  ],
  [`Scan me: ${link}abcdKIVTEST000001+ABA+002`, "KIVTEST000001 ABA 002"],
  [`${link}abcdKIVTEST000001+AAA`, "KIVTEST000001 AAA "],
  [`${link}abcdKIVTEST000001+AAA+../+1`, "KIVTEST000001 AAA "],
  ["https://shop.example.com/books/download_app#abcdKIVTEST000001+AAA+002+1", null],
  [`${link}abcdKIVTEST000001+AAa+002+1`, null],
  [`${link}abcdKIVTEST000001+AAZ+012+1+x`, "KIVTEST000001+AAZ+012+1"],
  [`${link}abcdKIVTEST000001+ABZ+001+1`, "KIVTEST000001+ABZ+001+1"],
  [`${link}abcdKIVTEST000001+AAz+012+1`, null],
  [`${link}abcdKIVTEST000001+ACZ+012+1`, null],
  [`${link}abcdKIVTEST000001+AAZ+../+1`, null],
  [`${link}abcd../../../../a+AAA+002+1`, null],
  [`${link}abcdKIVTEST00001+AAA+002+1`, null],
  [`${link}abcdKIVTEST000001\n+AAA+002+1`, null],
  [link, null],
  ["a secret", null],
])("%s", (text, expected) => {
  const code = readBookCode(text);
  const read =
    code && "version" in code
      ? `${code.serialNumber} ${code.version} ${code.page}`
      : (code?.name ?? null);
  expect(read).toBe(expected);
});
