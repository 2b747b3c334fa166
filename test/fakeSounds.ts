import type { Sound, SoundEvents } from "@/platform/shortSound/types";

/** Sounds for unit tests. They say what is done with them, and end when the test says so. */
export const heard: string[] = [];
const ends = new Map<string, SoundEvents["onEnd"]>();

export const finish = (address: string) => ends.get(address)?.(true);
export const fail = (address: string) => ends.get(address)?.(false);

export function loadSound(address: string, { onEnd }: SoundEvents): Sound {
  const note = (what: string) => () => void heard.push(`${what} ${address}`);
  note("load")();
  ends.set(address, onEnd);
  return {
    play: note("play"),
    pause: note("pause"),
    release: note("release"),
    stop() {},
    setRate() {},
    seek() {},
    position: () => 0,
    duration: () => 1,
  };
}
