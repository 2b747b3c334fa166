const twoDigits = (part: number) => String(part).padStart(2, "0");

/** The local calendar day, "YYYY-MM-DD". */
export function localDay(date = new Date()): string {
  return [
    date.getFullYear(),
    twoDigits(date.getMonth() + 1),
    twoDigits(date.getDate()),
  ].join("-");
}

/** "YYYY-MM-DD HH:mm:ss", so that later times sort after earlier ones. */
export function localTime(date = new Date()): string {
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits);
  return `${localDay(date)} ${time.join(":")}`;
}

/**
 * A moment by both clocks of the phone, since neither is enough: the date may be changed meanwhile,
 * and the clock that counts running time stands still while the phone sleeps.
 */
export type Moment = { date: number; ran: number };

export const momentIn = (milliseconds: number): Moment => ({
  date: Date.now() + milliseconds,
  ran: performance.now() + milliseconds,
});

/** In milliseconds; zero or negative once the moment is past by either clock. */
export const timeUntil = ({ date, ran }: Moment): number =>
  Math.min(date - Date.now(), ran - performance.now());
