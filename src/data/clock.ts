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

/** By both clocks of the phone: its date may be set meanwhile, the other one rests while it sleeps. */
export type Moment = { date: number; ran: number };

export const momentIn = (milliseconds: number): Moment => ({
  date: Date.now() + milliseconds,
  ran: performance.now() + milliseconds,
});

/** In milliseconds; zero or negative once it is past. */
export const timeUntil = ({ date, ran }: Moment): number =>
  Math.min(date - Date.now(), ran - performance.now());
