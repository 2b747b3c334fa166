/** Hours, minutes and seconds from start to end: "00:12:34". A whole day counts as none. */
export function getTestDuration(startTime: Date | 0, endTime: Date | 0): string {
  const time = Math.max(Number(endTime) - Number(startTime), 0);
  const seconds = Math.floor(time / 1000);
  return [(seconds / 3600) % 24, (seconds / 60) % 60, seconds % 60]
    .map((part) => String(Math.floor(part)).padStart(2, "0"))
    .join(":");
}
