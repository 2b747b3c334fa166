import type { RouteName } from "@/kit/routes";
import type { TextKey } from "@/i18n/texts/types";

/** What the routes are called whose screens are still to come. */
export const comingTitles: { [Name in RouteName]?: TextKey } = {
  LearnRecord: "Learn.LearnScreen.Title",
  Favorite: "Favorite.Header.Title",
};
