/** What a list shows of its sentences. A press on its toggle moves on to the next. */
export const displayTypes = ["all", "original", "translate"] as const;
export type DisplayType = (typeof displayTypes)[number];
