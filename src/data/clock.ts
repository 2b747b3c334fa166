/** The local calendar day, "YYYY-MM-DD". */
export function localDay(date = new Date()): string {
  const twoDigits = (part: number) => String(part).padStart(2, "0");
  return [
    date.getFullYear(),
    twoDigits(date.getMonth() + 1),
    twoDigits(date.getDate()),
  ].join("-");
}
