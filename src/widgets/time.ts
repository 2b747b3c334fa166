import { localDay } from "@/data/clock";

const twoDigits = (part: number) => String(part).padStart(2, "0");

/** A date text, a date or a count of milliseconds. */
type Moment = string | number | Date;

/** Reads a date text without a time zone in the phone's local time, a day alone included. */
function dateOf(moment: Moment): Date {
  if (typeof moment !== "string") return new Date(moment);
  const [day, time = "00:00"] = moment.split(/[ T]/);
  return new Date(`${day}T${time}`);
}

/** "00:09", "9:59", "1:01:01": the position in a sound. */
export function convertTime(seconds: number): string {
  const whole = Math.round(seconds);
  if (whole < 60) return `00:${twoDigits(whole)}`;
  const hours = Math.floor(whole / 3600);
  const minutes = Math.floor(whole / 60) % 60;
  const rest = twoDigits(whole % 60);
  return hours > 0 ? `${hours}:${twoDigits(minutes)}:${rest}` : `${minutes}:${rest}`;
}

/** "09:59", "01:01:01", with days "01:01:01:01": how long a video is. */
export function durationToTimeString(seconds: number): string {
  const { days, ...rest } = split(seconds);
  const parts = [days, rest.hours, rest.minutes, rest.seconds];
  const first = parts.findIndex((part) => part > 0);
  return parts
    .slice(first < 0 ? 2 : Math.min(first, 2))
    .map(twoDigits)
    .join(":");
}

/** 125.9 seconds as "00:02:05": the time in a video's controls. Minutes go on past 59. */
export function formatTime(seconds: number): string {
  const whole = Math.trunc(seconds);
  return `00:${twoDigits(Math.floor(whole / 60))}:${twoDigits(whole % 60)}`;
}

/** What remains until a moment; zero or negative once it is past. */
export const countDownTo = (moment: Moment) =>
  split((dateOf(moment).getTime() - Date.now()) / 1000);

/** The local day: "2024.03.05" with ".". */
export const getDateString = (moment: Moment, separator: string): string =>
  localDay(dateOf(moment)).replaceAll("-", separator);

function split(seconds: number) {
  const whole = Math.trunc(seconds);
  return {
    days: Math.trunc(whole / 86_400),
    hours: Math.trunc(whole / 3600) % 24,
    minutes: Math.trunc(whole / 60) % 60,
    seconds: whole % 60,
  };
}
