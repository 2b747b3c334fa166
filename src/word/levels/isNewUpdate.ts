/** Both as "2024-03-09 15:04:05". A book of unknown age counts as old. */
export const isNewUpdate = (
  installed: string | null,
  updated: string | null | undefined,
): boolean => Boolean(updated) && String(updated) > (installed ?? "");
