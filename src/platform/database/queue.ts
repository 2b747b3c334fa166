import { createQueue } from "../queue";

const inTurn = createQueue();
/** The names of the jobs that wait, by their place in the order of all jobs. */
const waiting = new Map<number, string>();
let places = 0;

/**
 * Every job on every database. The learner's file is open on two connections, and in the browser
 * nothing locks between them: a write through one during the other's open transaction would be
 * lost without an error.
 *
 * A job must not queue another one and wait for it: both would wait for ever.
 */
export function queued<Result>(
  name: string,
  job: () => Promise<Result>,
): Promise<Result> {
  const place = places++;
  waiting.set(place, name);
  return inTurn(() => {
    waiting.delete(place);
    return job();
  });
}

/** The place that the next job gets. */
export const nextPlace = () => places;

/** The name of the first job that waits at this place or after it. */
export function waitingFrom(start: number): string | undefined {
  for (const [place, name] of waiting) if (place >= start) return name;
}
