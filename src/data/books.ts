import type { Row } from "@/platform/database";

/** A row of the catalogue as the content database holds it. */
export type ContentBook = Row & { code: string; area: string; slogan: string | null };
