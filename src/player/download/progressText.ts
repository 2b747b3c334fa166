const inMegabytes = (bytes: number) => `${round(bytes / 1024 / 1024)}MB`;
const round = (value: number) => Math.round(value * 100) / 100;

/** "312.5KB/s", "4MB/s". */
export function speedText(bytes: number, milliseconds: number): string {
  const speed = round(((bytes / milliseconds) * 1000) / 1024) || 0;
  return speed > 1024 ? `${round(speed / 1024)}MB/s` : `${speed}KB/s`;
}

/** "4.6MB/10.07MB", or only what has come while the whole isn't known. */
export const sizeText = (received: number, total: number | null) =>
  total ? `${inMegabytes(received)}/${inMegabytes(total)}` : inMegabytes(received);

export const percentText = (share: number) => `${round(share * 100)}%`;
