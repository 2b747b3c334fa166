import { appdb, rowsOf } from "./queries";

export type DownloadBanner = {
  banner_img_url: string;
  /** Seconds until the next banner. The first one's value holds for all. */
  time_gap: number | null;
};

/** The pictures shown while a word book is installed. */
export const downloadBanners = async () =>
  rowsOf<DownloadBanner>(
    appdb(),
    `SELECT banner_img_url, time_gap FROM banner
     WHERE area = 'download' AND active = 1 ORDER BY position`,
  );
