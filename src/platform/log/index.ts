/** Warnings and errors reach the console in every build. Give ids and counts, never names or tokens. */
export const log = {
  warn: (place: string, detail?: unknown) => console.warn(place, detail ?? ""),
  error: (place: string, error?: unknown) => console.error(place, error ?? ""),
};
