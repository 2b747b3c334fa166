import { localDay } from "@/data/clock";

/** The local day, also when clocks change in between. */
export function dayFromNow(days: number): string {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return localDay(date);
}
