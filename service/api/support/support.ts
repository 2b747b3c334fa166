import { languageFrom } from "../../content/catalogue/translations";
import { helpIn } from "../../content/help/help";
import { text } from "../../http/fields";
import { get, post } from "../../http/routes";
import { okData, type Family } from "../family";
import { photoRoutes, photosOf, photoTables } from "./photos";
import { addSampleTickets } from "./samples";
import { ticketRoutes, ticketTables } from "./tickets";

/** What members have asked the customer service, its replies, and the answers to common questions. */
export const support: Family = {
  tables: ticketTables + photoTables,
  addSamples: addSampleTickets,

  routes: (store, now) => [
    ...ticketRoutes(store, now),
    ...photoRoutes(store),
    get("/qa/indexForApp", ({ query }) =>
      okData({ qna: helpIn(languageFrom(query.get("lang"))) }),
    ),
  ],

  files: photosOf,

  testControls: (store, now) => [
    post("/ticket/:id", { report: text }, ({ params, body }) => {
      const replied = store.run(
        "UPDATE tickets SET report = ?, reportTime = ?, isReport = 1 WHERE id = ?",
        [body.report, now(), Number(params.id)],
      );
      return replied ? {} : null;
    }),
  ],
};
