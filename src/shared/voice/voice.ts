/** Whoever speaks. The voice is taken from it by calling `fallSilent`. */
export type Speaker = { fallSilent: () => void };
type Listener = (sound: string | null) => void;

let speaker: Speaker | null = null;
const listeners = new Set<Listener>();

/** Says which sound begins, or that all is silent. */
export const tellSound: Listener = (sound) =>
  listeners.forEach((listener) => listener(sound));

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

/** Hears of each sound that begins, and of the silence behind the last. */
export function onVoice(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
