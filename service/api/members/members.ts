import { text } from "../../http/fields";
import { post } from "../../http/routes";
import type { Family } from "../family";
import { accountTables } from "./accounts";
import { codeTables } from "./codes";
import { openDesk } from "./desk";
import { profileRoutes } from "./profile";
import { providerPages } from "./providerPages";
import { registrationRoutes } from "./registration";
import { addSampleMembers } from "./samples";
import { signInRoutes } from "./signIn";
import { signInTables } from "./signInGuard";
import { smsControls, smsRoutes } from "./smsCodes";

export const members: Family = {
  tables: accountTables + codeTables + signInTables,
  addSamples: addSampleMembers,

  routes: (store, now) => {
    const desk = openDesk(store, now);
    return [
      ...signInRoutes(desk),
      ...smsRoutes(desk),
      ...registrationRoutes(desk),
      ...profileRoutes(desk),
    ];
  },

  pages: (store, now) => providerPages(openDesk(store, now)),

  testControls: (store, now) => {
    const desk = openDesk(store, now);
    return [
      ...smsControls(desk),
      post("/provider", { socialMode: text, socialID: text }, ({ body }) => {
        desk.accounts.proveByProvider(body.socialMode, body.socialID);
        return {};
      }),
    ];
  },
};
