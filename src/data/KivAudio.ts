import type { Advertisement } from "./Homepage";
import { appdb, rowsOf } from "./queries";

/** What the content database holds for the book-audio player. */
export class KivAudio {
  /** The advertisements that may float over the player. Each is about a word book. */
  static async getFloatAd() {
    return rowsOf<Omit<Advertisement, "id">>(
      appdb(),
      `SELECT image_url, destination, params FROM homepage_popup_ad
       WHERE type = 'kiv' AND active = 1`,
    );
  }
}
