import { useEffect, useState } from "react";
import { log } from "@/platform/log";
import { secureAddress } from "@/platform/secureAddress";
import { parseWebVtt } from "./webVtt";
import type { Cue } from "./webVtt";

/** What the subtitles of a WebVTT file say at a position, in seconds. */
export function useSubtitle(address: string | undefined, position: number) {
  const [cues, setCues] = useState<Cue[]>([]);

  useEffect(() => {
    if (!address?.startsWith("http")) return;
    const stop = new AbortController();
    fetch(secureAddress(address), { signal: stop.signal })
      .then(async (answer) => {
        if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
        setCues(parseWebVtt(await answer.text()));
      })
      .catch((error) => {
        if (!stop.signal.aborted) log.warn("no subtitles", error);
      });
    return () => stop.abort();
  }, [address]);

  return cues
    .filter(({ from, to }) => from <= position && position < to)
    .map(({ text }) => text)
    .join("\n");
}
