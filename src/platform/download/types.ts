export type DownloadOptions = {
  /** The total is null when the server doesn't tell it. The last call comes at the end. */
  onProgress?: (received: number, total: number | null) => void;
  progressEveryMs?: number;
  /** iPhones go on with it while another app is in front. Offline it then waits for a connection. */
  goesOnWhenAway?: boolean;
};

export type Download = {
  /**
   * Resolves when the whole file stands at its path. Rejects on a code outside 200–299, a
   * cut connection, a silence and a cancel; an older file at the path then stays as it was.
   */
  done: Promise<void>;
  /** Does nothing once the download has ended. */
  cancel: () => void;
};
