/*
 * Answers where the zip of an album lies and how large it is, and offers the page of codes.
 */
import { statSync } from "node:fs";
import { join } from "node:path";
import { albums as recorded } from "../../content/albums/albums";
import { books } from "../../content/catalogue/books";
import { oneOf, optionalText, text } from "../../http/fields";
import { get, post } from "../../http/routes";
import { settings } from "../../settings";
import { ok, refuse, type Family } from "../family";
import { codesPage } from "./codesPage";

/** The sound of printed books, and the codes on their pages. */
export const albums: Family = {
  tables: "",

  routes: () => [
    post(
      "/audio/getAudiosByZip",
      { serialNumber: text, album: oneOf("A", "B", "C"), member_uid: optionalText },
      ({ body: { serialNumber, album } }) => {
        // The book is checked before the album, so an unknown book gets 499, while a known one
        // without this album gets null as a success.
        if (!books.some(({ code }) => code === serialNumber)) return refuse(499);
        const isThere = recorded.some(
          ({ serial, letter }) => serial === serialNumber && letter === album,
        );
        if (!isThere) return ok(null);
        // One path serves both as the link and as the place under the content folder. statSync
        // throws if the zip isn't there.
        const place = `storage/albums/${serialNumber}-${album}.zip`;
        return ok({
          downloadLink: `${settings.origin}/${place}`,
          totalSize: statSync(join(settings.contentFolder, place)).size,
        });
      },
    ),
  ],

  pages: () => [get("/codes", codesPage)],
};
