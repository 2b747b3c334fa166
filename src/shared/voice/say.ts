/*
 * Walks through the steps as a small state machine. `advance` moves to the next place and takes
 * the voice, `play` starts that place's sound or timer, and their end leads back to `advance`
 * until `rest` closes the speech. Meanwhile `prepare` loads the next sound into `upcoming`. All of
 * them share `state` and `place`, which callbacks can change on the way, so both are checked again
 * before a step plays.
 */
import { loadSound } from "@/platform/shortSound";
import type { Sound } from "@/platform/shortSound/types";
import type { Speech, SpeechOptions, Step } from "./types";
import { leaveVoice, takeVoice, tellSound } from "./voice";

type Loaded = { address: string; sound: Sound };

/** Speaks an address, or steps one after the other, in the place of whatever spoke before. */
export function say(
  what: string | readonly Step[],
  { rate = 1, onStep, onEnd }: SpeechOptions = {},
): Speech {
  const steps = typeof what === "string" ? [{ sound: what }] : what;
  let state: "speaking" | "held" | "silent" | "ended" = "silent";
  // Runs from -1, before the first step, to `steps.length`, behind the last one.
  let place = -1;
  let current: Loaded | null = null;
  let upcoming: Loaded | null = null;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waitEnd = 0;
  let waitLeft = 0;

  const isSpeaking = () => state === "speaking";
  const isAt = (step: number) => isSpeaking() && step === place;

  const load = (address: string): Loaded => {
    const loaded: Loaded = {
      address,
      sound: loadSound(address, {
        // A sound that fails while it is loaded ahead doesn't count yet. It fails once more
        // when it is played.
        onEnd: (finished) => loaded === current && soundEnded(finished),
      }),
    };
    loaded.sound.setRate(rate);
    return loaded;
  };
  const release = () => {
    current?.sound.release();
    current = null;
  };
  const soundEnded = (finished: boolean) => {
    // A sound that fails while it is held can't go on: `goOn` loads it anew.
    if (state === "held" && !finished) return release();
    const step = steps[place];
    if (!isSpeaking() || !("sound" in step)) return;
    if (finished || step.mayFail) advance();
    else rest("silent");
  };

  // Serves a new step and `goOn` alike: the timer runs to `waitEnd`, so after a hold it gets just
  // the time that was left.
  const play = () => {
    const step = steps[place];
    if (!("sound" in step)) {
      if (waitEnd < Infinity) timer = setTimeout(advance, waitEnd - performance.now());
    } else if (step.sound) {
      // A sound that is repeated, or goes on after `hold`, is still loaded.
      if (current?.address !== step.sound) {
        release();
        current = upcoming?.address === step.sound ? upcoming : load(step.sound);
        // A sound must not stay in both variables: `prepare` could then release, as `upcoming`,
        // the very sound that plays.
        if (current === upcoming) upcoming = null;
      }
      tellSound(step.sound);
      current.sound.play();
    } else {
      // Put off to a microtask so that this failure doesn't call `onEnd` before `say` has returned
      // its `Speech`. `at` drops it if the step has changed by then.
      const at = place;
      queueMicrotask(() => isAt(at) && soundEnded(false));
    }
    prepare();
  };
  const prepare = () => {
    // Only the nearest sound step counts. If it has no address, nothing further on is loaded.
    const address = steps.slice(place + 1).find((step) => "sound" in step)?.sound;
    if (!address || [current?.address, upcoming?.address].includes(address)) return;
    upcoming?.sound.release();
    upcoming = load(address);
  };

  const advance = () => {
    // Set even when no step is left, since `rest` calls `onEnd` only for a speech that was
    // speaking or held. An empty list thus ends at once with true.
    state = "speaking";
    place += 1;
    if (place === steps.length) {
      rest("silent", true);
      return;
    }
    const [step, at] = [steps[place], place];
    if ("wait" in step) waitEnd = performance.now() + step.wait;
    takeVoice(speaker);
    onStep?.(at);
    // `onStep` may have held this speech, or let something else speak.
    if (isAt(at)) play();
  };
  const rest = (next: "silent" | "ended", finished = false) => {
    const isOnItsWay = isSpeaking() || state === "held";
    // State, timer, sound and voice are settled before `onEnd` runs, so the callback may start
    // another speech or call `end` without being told twice. `upcoming` stays loaded, as `next`
    // may still follow.
    state = next;
    clearTimeout(timer);
    release();
    leaveVoice(speaker);
    if (isOnItsWay) onEnd?.(finished);
  };
  const speaker = { fallSilent: () => rest("silent") };

  advance();

  return {
    hold: () => {
      if (!isSpeaking()) return;
      state = "held";
      clearTimeout(timer);
      waitLeft = waitEnd - performance.now();
      current?.sound.pause();
      leaveVoice(speaker);
    },
    goOn: () => {
      if (state !== "held") return;
      state = "speaking";
      waitEnd = performance.now() + waitLeft;
      takeVoice(speaker);
      // Taking the voice runs the other speech's `onEnd`, which may have held or silenced this
      // one.
      if (isSpeaking()) play();
    },
    next: () => {
      if (state === "ended" || place === steps.length) return;
      clearTimeout(timer);
      release();
      advance();
    },
    end: () => {
      upcoming?.sound.release();
      rest("ended");
    },
    setRate: (next) => {
      rate = next;
      current?.sound.setRate(next);
      upcoming?.sound.setRate(next);
    },
    isSpeaking,
  };
}
