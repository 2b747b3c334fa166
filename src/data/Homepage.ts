import { orElse, rowsOf } from "./queries";
import ShareDataService from "./ShareDataService";

export type Advertisement = {
  id: number;
  image_url: string;
  destination: string | null;
  params: string | null;
};

/** What the content database holds for the home page. Failed queries answer null. */
export class Homepage {
  /** The advertisements that may pop up over the areas. */
  static getPopupAd() {
    return orElse(null, "getPopupAd", () =>
      rowsOf<Advertisement>(
        ShareDataService.appdb,
        `SELECT id, image_url, destination, params FROM homepage_popup_ad
         WHERE type = 'home' AND active = 1`,
      ),
    );
  }
}
