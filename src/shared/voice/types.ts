/**
 * The app has one voice: whatever speaks takes it from what spoke before, be that a word, an exam's
 * recording, a video or the book audio, which pauses.
 *
 * - `useSpeaker`: a press on a speaker. Tells the learner when there is no network.
 * - `useVoice`: the same without network check and message, for sounds that nobody waits for.
 * - `useSound`: a button that plays, shows that it does, and stops.
 * - `useRecorder`: the learner's own voice, before which the app's falls silent.
 * - `say`: for what must go on while its screen is covered. Its owner has to `end` it.
 */
export type Step =
  | {
      /** A web address or a file's path. Without one the step fails. */
      sound: string | null;
      /** A sound that fails counts as heard. */
      mayFail?: boolean;
    }
  /** Milliseconds. `Infinity` waits until `next` is called. */
  | { wait: number };

export type SpeechEvents = {
  /** The place of the step that begins. */
  onStep?: (place: number) => void;
  /**
   * Always runs, and runs once: with true after the last step; with false when a sound fails, when
   * something else takes the voice, at `end`, and when the screen is left. If `next` goes on after
   * that, it runs once more at the new end.
   */
  onEnd?: (finished: boolean) => void;
};

export type SpeechOptions = SpeechEvents & {
  /** The speed, 1 unless given. */
  rate?: number;
};

/** One or more steps on their way. The sound of the next step is loaded while one lasts. */
export type Speech = {
  /** Falls silent and keeps its place. Others may speak meanwhile. */
  hold: () => void;
  /** After `hold`: takes the voice again and goes on from there, in the middle of a sound too. */
  goOn: () => void;
  /** Leaves the step at hand, or the one at which it fell silent, for the next one. */
  next: () => void;
  /** For good. Harmless when repeated. */
  end: () => void;
  setRate: (rate: number) => void;
  /** Neither held, nor at its end, nor silenced. */
  isSpeaking: () => boolean;
};
