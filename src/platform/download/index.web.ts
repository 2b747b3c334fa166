import { writeStream } from "../files/opfs";
import { transfer } from "./transfer";
import type { Download, DownloadOptions } from "./types";

export const startDownload = (
  url: string,
  path: string,
  options: DownloadOptions = {},
): Download =>
  transfer(path, options, async (part, signal, report) => {
    const response = await fetch(url, { signal });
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
    await response.body.pipeThrough(counter).pipeTo(target, { signal });
    report(received, received);
  });
