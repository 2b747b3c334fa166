import type { Family } from "../family";
import { areaRoutes } from "../catalogue/areaHome";
import { promotions } from "../../content/catalogue/promotions";
import { examHomeOn } from "./home";
import { finishedRounds, ownedExams } from "./ownedExams";
import { rounds } from "./rounds";

/** The exam area. */
export const exams: Family = {
  tables: finishedRounds.tables,
  addSamples: finishedRounds.addSamples,

  routes: (store, now) => [
    ...areaRoutes(store, {
      path: "/examHomepage",
      area: "exam",
      banners: [promotions.exam, promotions.pass, promotions.cheer],
      home: examHomeOn(now),
    }),
    ...ownedExams(store),
    ...rounds,
  ],
};
