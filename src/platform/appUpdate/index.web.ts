import type { AppUpdate } from "./types";

/** A page is always the newest one. */
export const checkForUpdate = async (): Promise<AppUpdate> => ({ kind: "none" });
