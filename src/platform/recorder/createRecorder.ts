import { onAppLeft } from "../appState";
import { createQueue } from "../queue";
import type { RecordTake } from "./types";

/** A microphone that listens. */
export type Microphone = {
  /** Answers the path of what was recorded, or null when there is nothing. */
  close: () => Promise<string | null>;
};

/** Answers once the microphone listens, or null when the learner refuses it. */
export type OpenMicrophone = (onCutOff: () => void) => Promise<Microphone | null>;

/** Does all that a `Take` promises, whichever microphone is behind it. */
export function createRecorder(openMicrophone: OpenMicrophone): RecordTake {
  const oneAtATime = createQueue();

  return ({ limit, onStart }) => {
    let isStopped = false;
    let stop = () => {};
    const stopped = new Promise<void>((resolve) => {
      stop = () => {
        isStopped = true;
        resolve();
      };
    });

    const ended = oneAtATime(async () => {
      if (isStopped) return null;
      const microphone = await openMicrophone(stop);
      if (!microphone) return "refused";

      const isHeard = !isStopped;
      const timer = setTimeout(stop, limit * 1000);
      const stopWatching = onAppLeft(stop);
      if (isHeard) onStart();
      await stopped;
      clearTimeout(timer);
      stopWatching();

      const file = await microphone.close();
      return file && isHeard ? { file } : null;
    });
    return { stop, ended };
  };
}
