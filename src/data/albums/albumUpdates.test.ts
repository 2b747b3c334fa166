import { held } from "../../../test/fakeFiles";
import { appdb } from "../queries";
import { openGuestContext } from "../userContext";
import { albumFolder, albumVersions } from "./albums";
import { outdatedAlbums, storeDownloadTime } from "./albumUpdates";

jest.mock("../contentDatabase");
jest.mock("@/platform/log");
jest.mock("@/platform/files", () => jest.requireActual("../../../test/fakeFiles"));

const serialNumber = "KIVTEST000001";

test("of the albums that were recorded anew, only those on the phone are outdated", async () => {
  await openGuestContext();
  const later = String(Date.now() + 60_000);
  await appdb().executeSql(
    `INSERT INTO books (code, area, lastUpdateTimeVoice_A, lastUpdateTimeVoice_B, lastUpdateTimeVoice_C)
     VALUES (?, 'kiv', ?, ?, '1')`,
    [serialNumber, later, later],
  );
  for (const version of albumVersions) {
    const album = { serialNumber, version };
    held.set(`${albumFolder(album)}/${serialNumber}+${version}+001+01.mp3`, "sound");
    storeDownloadTime(album);
  }
  expect(await outdatedAlbums(serialNumber)).toEqual(["AAA", "ABA"]);

  const deleted = albumFolder({ serialNumber, version: "AAA" });
  held.delete(`${deleted}/${serialNumber}+AAA+001+01.mp3`);
  expect(await outdatedAlbums(serialNumber)).toEqual(["ABA"]);
});
