import { useCallback, useRef, useState } from "react";
import type { Speech, SpeechEvents } from "./types";
import { useVoice } from "./useVoice";

type OnEnd = SpeechEvents["onEnd"];

/** For a button that plays a sound, shows that it does, and stops it. */
export function useSound() {
  const say = useVoice();
  const speech = useRef<Speech>(null);
  const [name, setName] = useState<string | null>(null);

  /** The name tells the sounds of one owner apart. */
  const play = useCallback(
    (address: string, soundName = "", onEnd?: OnEnd) => {
      speech.current = say(address, {
        onEnd: (finished) => {
          setName(null);
          onEnd?.(finished);
        },
      });
      setName(soundName);
    },
    [say],
  );
  const releaseSound = useCallback(() => speech.current?.end(), []);

  /** Stops whichever of the owner's sounds plays or, when it is silent, plays the address. */
  const togglePlay = (
    address: string | null | undefined,
    soundName?: string,
    onEnd?: OnEnd,
  ) => {
    if (!address) return;
    if (speech.current?.isSpeaking()) releaseSound();
    else play(address, soundName, onEnd);
  };

  return {
    isPlaying: name !== null,
    currentAudioName: name ?? "",
    play,
    togglePlay,
    releaseSound,
  };
}
