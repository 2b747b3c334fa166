import { writeComplete } from "../files/complete";
import { writeStream } from "../files/opfs";
import { pace } from "./pace";
import type { Download, DownloadOptions } from "./types";

export function startDownload(
  url: string,
  path: string,
  options: DownloadOptions = {},
): Download {
  const report = pace(options);
  const stop = new AbortController();

  const done = writeComplete(path, async (part) => {
    const response = await fetch(url, { signal: stop.signal });
    if (!response.ok || !response.body) throw new Error(`Download: ${response.status}`);
    const total = Number(response.headers.get("content-length")) || null;
    let received = 0;
    const counter = new TransformStream<Uint8Array, Uint8Array>({
      transform(chunk, output) {
        received += chunk.length;
        report(received, total);
        output.enqueue(chunk);
      },
    });
    const target = await writeStream(part);
    await response.body.pipeThrough(counter).pipeTo(target, { signal: stop.signal });
    report(received, received);
  });
  return { done, cancel: () => stop.abort() };
}
