import { join } from "node:path";

/** What may differ between one running service and another. */
export const settings = {
  /** The app and its content ask here. */
  port: 8787,

  /** Stands in front of every address inside the content, so it is fixed when that is built. */
  origin: process.env.KOTONAMI_ORIGIN ?? "http://127.0.0.1:8787",

  /** What members do is kept here, and survives a restart. */
  dataFolder: process.env.KOTONAMI_DATA ?? join(__dirname, "data"),

  /** What `npm run content` makes. */
  contentFolder: join(__dirname, "build"),

  /** The app sends the same value, from a setting of its own. */
  apiBearerToken:
    process.env.KOTONAMI_API_TOKEN ?? "K7WAVE2N-4TQH-9RMB-6XKD-3PZ8YLQJ5VTC",
};
