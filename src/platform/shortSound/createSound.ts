import { log } from "../log";
import type { Sound, SoundEvents } from "./types";

/** What the platform's player does when told. */
export type Player = Omit<Sound, "stop">;

/** What the platform's player tells. It may repeat itself. */
export type Reports = {
  loaded: () => void;
  /** Data came in or the position moved. */
  moved: () => void;
  finished: () => void;
  failed: () => void;
};

/** A player that is silent for so long has lost its connection. */
const patience = 15_000;
/** In the last half second of a sound, a silent player has only forgotten to tell the end. */
const patienceAtEnd = 1_000;

/** Does all that a `Sound` promises, whichever player is behind it. */
export function createSound(
  openPlayer: (reports: Reports) => Player,
  { onEnd, onReady }: SoundEvents,
): Sound {
  let state: "loading" | "loaded" | "failed" | "released" = "loading";
  let isPlaying = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const watch = () => {
    clearTimeout(timer);
    if (state === "loaded" && isPlaying && isAtEnd())
      timer = setTimeout(finish, patienceAtEnd);
    else if (state === "loading" || isPlaying) {
      const due = Date.now() + patience;
      // Back from a long call, phones let all timers end at once. The sound comes back a moment later.
      timer = setTimeout(() => (Date.now() - due > 1000 ? watch() : fail()), patience);
    }
  };
  const isAtEnd = () => {
    const [position, duration] = [player.position(), player.duration()];
    return position > 0 && duration > 0 && duration - position < 0.5;
  };
  const end = (finished: boolean) => {
    isPlaying = false;
    watch();
    onEnd(finished);
  };
  const finish = () => {
    player.pause();
    player.seek(0);
    end(true);
  };
  const fail = () => {
    if (state === "failed" || state === "released") return;
    log.warn("sound", "cannot be loaded or played");
    state = "failed";
    player.pause();
    end(false);
  };

  const player = openPlayer({
    loaded: () => {
      if (state !== "loading") return;
      state = "loaded";
      watch();
      onReady?.();
    },
    moved: watch,
    finished: () => {
      if (isPlaying) end(true);
    },
    failed: fail,
  });
  watch();

  const pause = () => {
    isPlaying = false;
    watch();
    player.pause();
  };
  const unlessReleased =
    <Values extends unknown[]>(act: (...values: Values) => void) =>
    (...values: Values) => {
      if (state !== "released") act(...values);
    };

  return {
    play: unlessReleased(() => {
      isPlaying = true;
      if (state === "failed") {
        queueMicrotask(() => isPlaying && end(false));
        return;
      }
      watch();
      player.play();
    }),
    pause: unlessReleased(pause),
    stop: unlessReleased(() => {
      pause();
      player.seek(0);
    }),
    release: unlessReleased(() => {
      pause();
      state = "released";
      clearTimeout(timer);
      player.release();
    }),
    setRate: unlessReleased(player.setRate),
    seek: unlessReleased(player.seek),
    position: () => (state === "released" ? 0 : player.position()),
    duration: () => (state === "released" ? 0 : player.duration()),
  };
}
