/*
 * Puts the conversation area together from the shared area routes, the section routes and the
 * pronunciation guides. It owns no tables; the clock is handed on so that the home page can choose
 * its sentence by day.
 */
import { promotions } from "../../content/catalogue/promotions";
import { areaRoutes } from "../catalogue/areaHome";
import { pronunciations } from "../../content/pronunciation/guides";
import { get } from "../../http/routes";
import { okData, type Family } from "../family";
import { conversationHomeOn } from "./home";
import { sections } from "./sections";

/** The conversation area. */
export const conversationArea: Family = {
  tables: "",

  routes: (store, now) => [
    ...areaRoutes(store, {
      path: "/conversationHomepage",
      area: "conversation",
      banners: [promotions.hello, promotions.weekend, promotions.cafe],
      home: conversationHomeOn(now),
    }),
    ...sections,
    get("/pronunciation", () => okData(pronunciations())),
  ],
};
