import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef, useState } from "react";
import { loadSound } from "@/platform/shortSound";
import type { Sound } from "@/platform/shortSound/types";

type PlayOptions = {
  /** Tells the sounds of one owner apart, as `currentAudioName`. */
  name?: string;
  /** How often the sound is repeated. */
  loopTimes?: number;
  /** False when the sound failed or another one was played; nothing is told of a release. */
  onEnd?: (finished: boolean) => void;
};

const silence = { isPlaying: false, currentAudioName: "" };

/** A player for one short sound at a time. It falls silent when its screen is left. */
export function useSound() {
  const sound = useRef<Sound>(null);
  const playRate = useRef(1);
  const [heard, setHeard] = useState(silence);

  const releaseSound = useCallback((callback?: () => void) => {
    sound.current?.release();
    sound.current = null;
    setHeard(silence);
    callback?.();
  }, []);

  const play = useCallback(
    (address: string, { name = "", loopTimes = 0, onEnd }: PlayOptions = {}) => {
      releaseSound();
      let repeats = loopTimes;
      const next = loadSound(address, {
        onEnd: (finished) => {
          if (finished && repeats > 0) {
            repeats -= 1;
            next.play();
            return;
          }
          releaseSound();
          onEnd?.(finished);
        },
      });
      sound.current = next;
      next.setRate(playRate.current);
      next.play();
      setHeard({ isPlaying: true, currentAudioName: name });
    },
    [releaseSound],
  );

  /** Holds for the sound that plays and for all that follow. */
  const setPlayRate = useCallback((rate: number) => {
    playRate.current = rate;
    sound.current?.setRate(rate);
  }, []);

  /** Stops what this player plays or, when it is silent, plays the address. */
  const togglePlay = (
    address: string | null | undefined,
    name?: string,
    options: { releaseCallback?: () => void; playCallback?: () => void } = {},
  ) => {
    if (!address) return;
    if (sound.current) releaseSound(options.releaseCallback);
    else
      play(address, { name, onEnd: (finished) => finished && options.playCallback?.() });
  };

  useFocusEffect(useCallback(() => () => releaseSound(), [releaseSound]));

  return { ...heard, play, togglePlay, releaseSound, setPlayRate };
}
