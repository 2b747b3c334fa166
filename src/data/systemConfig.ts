/** What the learner has set for the whole app, stored as one JSON text. */
export type SystemConfig = {
  /** Minutes of the book-audio player's sleep timer. */
  audioPlayerTime: number;
  audioPlayerSpeed: string;
  audioPlayerChangePage: boolean;
  allowNotification: boolean;
  /** An album download over a cellular connection asks first. */
  onlyAllowWifi: boolean;
};

export const defaultSystemConfig: SystemConfig = {
  audioPlayerTime: 30,
  audioPlayerSpeed: "1.0",
  audioPlayerChangePage: true,
  allowNotification: true,
  onlyAllowWifi: true,
};
