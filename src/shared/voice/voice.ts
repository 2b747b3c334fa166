import { createListeners } from "@/platform/listeners";

/** Whoever speaks. The voice is taken from it by calling `fallSilent`. */
export type Speaker = { fallSilent: () => void };

let speaker: Speaker | null = null;

/** `tellSound` tells which sound begins, or null when all is silent. `onVoice` listens to that. */
export const { tell: tellSound, listen: onVoice } =
  createListeners<[sound: string | null]>();

export function takeVoice(next: Speaker) {
  const last = speaker;
  speaker = next;
  if (last !== next) last?.fallSilent();
}

export function leaveVoice(last: Speaker) {
  if (speaker !== last) return;
  speaker = null;
  tellSound(null);
}

export const silence = () => speaker?.fallSilent();
