import { File } from "expo-file-system";
import { writeComplete } from "../files/complete";
import { fileAt } from "../files/native";
import { pace } from "./pace";
import type { Download, DownloadOptions } from "./types";

export function startDownload(
  url: string,
  path: string,
  options: DownloadOptions = {},
): Download {
  const report = pace(options);
  const stop = new AbortController();
  // Android never answers a task that is cancelled while it writes.
  const cancelled = new Promise<never>((_, reject) => {
    stop.signal.addEventListener("abort", () => reject(new Error("Download cancelled")));
  });

  const done = writeComplete(path, async (part) => {
    const task = File.createDownloadTask(url, fileAt(part), {
      signal: stop.signal,
      sessionType: options.goesOnWhenAway ? "background" : "foreground",
      onProgress: ({ bytesWritten, totalBytes }) =>
        report(bytesWritten, totalBytes > 0 ? totalBytes : null),
    });
    await Promise.race([cancelled, task.downloadAsync()]);
  });
  cancelled.catch(() => {});
  return { done, cancel: () => stop.abort() };
}
