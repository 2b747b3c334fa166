import type { DownloadOptions } from "./types";

/** Lets through a report each so often, and always the last one. */
export function pace({ onProgress, progressEveryMs = 250 }: DownloadOptions) {
  let next = 0;
  return (received: number, total: number | null) => {
    const now = Date.now();
    if (!onProgress || (now < next && received !== total)) return;
    next = now + progressEveryMs;
    onProgress(received, total);
  };
}
