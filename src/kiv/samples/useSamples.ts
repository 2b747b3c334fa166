import { useState } from "react";
import { useAppDispatch } from "@/kit/store";
import { actions as voice } from "@/shared/voice/state";
import { useSpeaker } from "@/shared/voice/useSpeaker";

/** The sample clips of a book, by its column `voice_url`. */
export const clipsOf = (addresses: string | null) =>
  addresses?.split("|").filter(Boolean) ?? [];

/**
 * For a button that plays a book's sample clips one after the other. After a stop, it goes on with
 * the clip that was playing.
 */
export function useSamples(clips: readonly string[]) {
  const dispatch = useAppDispatch();
  const speak = useSpeaker();
  const [next, setNext] = useState(0);
  const [isPlaying, setIsPlaying] = useState(false);

  const togglePlay = () => {
    if (isPlaying) {
      dispatch(voice.stopSound());
      return;
    }
    setIsPlaying(true);
    const steps = clips.slice(next).map((sound) => ({ sound }));
    void speak(steps, {
      onStep: (place) => setNext(next + place),
      onEnd: (finished) => {
        setIsPlaying(false);
        if (finished) setNext(0);
      },
    });
  };

  return { isPlaying, togglePlay };
}
