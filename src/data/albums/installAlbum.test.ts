import { extractZip } from "@/platform/zip";
import { held } from "../../../test/fakeFiles";
import { waitFor } from "../../../test/waitFor";
import { albumFolder, arrivalMark } from "./albums";
import type { Album, AlbumVersion } from "./albums";
import { installAlbum, removeLeftAlbums } from "./installAlbum";
import { removeCD } from "./mediaOnPhone";

jest.mock("@/platform/log");
jest.mock("@/platform/files", () => jest.requireActual("../../../test/fakeFiles"));
jest.mock("@/platform/download", () => ({
  startDownload: () => ({ done: Promise.resolve() }),
}));
jest.mock("@/platform/zip");

const serialNumber = "KIVTEST000001";
const track = ({ version }: Album) => `${serialNumber}+${version}+001+01.mp3`;
const albumOf = (version: AlbumVersion): Album => ({ serialNumber, version });
const [first, second] = [albumOf("AAA"), albumOf("ABA")];

beforeEach(() => held.clear());

test("a start removes albums that were not whole when the app ended, and no others", async () => {
  const whole = `${albumFolder(second)}/${track(second)}`;
  held.set(whole, "sound").set(`${albumFolder(first)}/${track(first)}`, "sound");
  held.set(arrivalMark(first), "");
  held.set("/today/kiv_book/unpacking/album.zip.1.part", "half");

  await removeLeftAlbums();
  expect([...held.keys()]).toEqual([whole]);
});

test("an album that is removed while its update is unpacked stays removed", async () => {
  held.set(`${albumFolder(first)}/${track(first)}`, "old");
  let goOn = () => {};
  jest.mocked(extractZip).mockImplementation(async (_zip, folder) => {
    await new Promise<void>((release) => (goOn = release));
    held.set(`${folder}/${serialNumber}-A/${track(first)}`, "new");
  });
  const failure = expect(installAlbum(first, "link").done).rejects.toThrow("removed");
  await waitFor(() => expect(extractZip).toHaveBeenCalled());

  await removeCD(serialNumber, "AAA");
  goOn();
  await failure;
  expect([...held.keys()]).toEqual([]);
});
