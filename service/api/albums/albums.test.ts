/*
 * Tests the sound of printed books through a running service: the zip of an album, the answers
 * when there is none, and the page of codes. One service is started for all tests and closed after
 * them.
 */
import { unzipSync } from "fflate";
import { albums, codeOf, tracksOf } from "../../content/albums/albums";
import { settings } from "../../settings";
import { aService, type TestService } from "../../testing";

let service: TestService;
beforeAll(async () => {
  service = await aService();
});
afterAll(() => service.close());

type Link = { downloadLink: string; totalSize: number } | null;
const ask = (serialNumber: string, album: string) =>
  service.ask<Link>("/audio/getAudiosByZip", { serialNumber, album, member_uid: null });

test("each album is a zip with its folder and nothing but tracks", async () => {
  const { results } = await ask("KIVTEST000001", "A");
  // The link carries the full origin, but the service is asked by path, so the origin is cut off.
  const path = results?.downloadLink.replace(settings.origin, "") ?? "";
  const zip = Buffer.from(await (await service.send(path)).arrayBuffer());
  expect(zip).toHaveLength(results?.totalSize ?? 0);
  expect(Object.keys(unzipSync(zip))).toEqual(
    tracksOf(albums[0]).map(({ file }) => `KIVTEST000001-A/${file}`),
  );
});

test("a missing album and an unknown book are told apart", async () => {
  expect(await ask("KIVTEST000002", "B")).toMatchObject({ status: 200, results: null });
  expect(await ask("KIVTEST999999", "A")).toMatchObject({ status: 499 });
});

test("the page of codes shows one for each page with sound or videos", async () => {
  const page = await (await service.send("/codes")).text();
  const pages = albums.flatMap((album) => Object.keys(album.pages));
  // Besides the codes of the album pages, codesPage draws each distinct video code once; these are
  // the 3.
  expect(page.match(/<svg/g)).toHaveLength(pages.length + 3);
  expect(codeOf(albums[0], "002")).toBe(
    "https://shop.example.org/books/download_app#pageKIVTEST000001+AAA+002+1",
  );
});
