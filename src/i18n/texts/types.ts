import type { practiceTexts, zhTw } from "./zhTw";

export type TextKey = keyof typeof zhTw;

/** The keys that every language has. */
export type SharedTextKey = Exclude<TextKey, keyof typeof practiceTexts>;

export type TextTable = Record<SharedTextKey, string>;
