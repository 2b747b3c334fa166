import { writeComplete } from "../files/complete";
import { pace } from "./pace";
import { limitSilence } from "./silence";
import type { Download, DownloadOptions } from "./types";

/** Seconds without a byte that end a download. As a whole it may take as long as it needs. */
const longestSilence = 30;

type Fetch = (
  path: string,
  signal: AbortSignal,
  report: (received: number, total: number | null) => void,
) => Promise<void>;

/** What all downloads do alike; how the bytes come is each platform's own. */
export function transfer(
  path: string,
  options: DownloadOptions,
  fetchTo: Fetch,
): Download {
  const stop = new AbortController();
  let end: Error | undefined;
  const endWith = (reason: string) => {
    end ??= new Error(reason);
    stop.abort();
  };

  const silence = limitSilence(longestSilence, () => endWith("Download stalled"));
  const show = pace(options);
  const done = writeComplete(path, (part) =>
    fetchTo(part, stop.signal, (received, total) => {
      silence.hear();
      show(received, total);
    }),
  )
    .catch((error) => {
      throw end ?? error;
    })
    .finally(silence.end);
  return { done, cancel: () => endWith("Download cancelled") };
}
