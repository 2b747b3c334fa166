import { createQueue } from "../queue";

/**
 * Every job on every database. The learner's file is open on two connections, and in the browser
 * nothing locks between them: a write through one during the other's open transaction would be
 * lost without an error.
 *
 * A job must not queue another one and wait for it: both would wait for ever.
 */
export const queued = createQueue();
