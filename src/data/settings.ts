import { Platform } from "react-native";

/**
 * Where the app finds its service and its maker's pages. A build for learners sets these through
 * the environment; without it the app speaks to the stand-in service on the same machine.
 */
const serverOrigin = process.env.EXPO_PUBLIC_SERVER_ORIGIN ?? "http://127.0.0.1:8787";

/** The server origin, without a trailing slash: every server address begins with it. */
export function getDomainName(): string {
  return serverOrigin;
}

/**
 * Sent by `exchange`, unless a request has to prove who the member is. Downloads, and forms with
 * files, go without.
 */
export const apiBearerToken =
  process.env.EXPO_PUBLIC_API_BEARER_TOKEN ?? "K7WAVE2N-4TQH-9RMB-6XKD-3PZ8YLQJ5VTC";

export const appStoreAddress =
  Platform.OS === "ios"
    ? "https://apps.example.org/kotonami-ios"
    : "https://apps.example.org/kotonami-android";

export const supportEmail = "support@example.org";
export const supportTelephone = "02-5550-0123";

export const webShopAddress = "https://shop.example.org";

/** The one book whose video is shown with another cover, and that cover's address. */
export const videoCoverOverrideCode = process.env.EXPO_PUBLIC_VIDEO_COVER_BOOK;
export const videoCoverOverrideUrl = process.env.EXPO_PUBLIC_VIDEO_COVER_URL;

/** What whoever registers agrees to. */
export const userAgreementAddress = "https://www.example.org/kotonami/terms";

/** Players of this site, embedded in a book's description, run in frames of their own. */
export const videoSites = (
  process.env.EXPO_PUBLIC_VIDEO_SITES ?? "https://video.example.org,https://v.example.org"
).split(",");

/** The search never shows this book. */
export const searchExcludedBookCode =
  process.env.EXPO_PUBLIC_SEARCH_EXCLUDED_BOOK_CODE ?? "";
