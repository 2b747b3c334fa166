/** The local day so many days from today. */
export function day(days: number, separator: "-" | "/"): string {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, "0"))
    .join(separator);
}
