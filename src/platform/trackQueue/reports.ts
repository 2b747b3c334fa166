import type { QueueReport, TrackQueue } from "./types";

/** Hands what the queue reports to all who listen. */
export function createReports() {
  const listeners = new Set<(report: QueueReport) => void>();

  const report = (news: QueueReport) => listeners.forEach((listener) => listener(news));
  const listen: TrackQueue["listen"] = (listener) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };
  return { report, listen };
}
