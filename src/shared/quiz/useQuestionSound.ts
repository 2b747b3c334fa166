import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import type { Speech } from "../voice/types";
import { useVoice } from "../voice/useVoice";

/** Says a question once it is in front, and again at each press. It falls silent with its question. */
export function useQuestionSound(question: object, address: string | null | undefined) {
  const isFocused = useIsFocused();
  const say = useVoice();
  const speech = useRef<Speech>(null);
  const [isPlaying, setIsPlaying] = useState(false);

  const play = useCallback(() => {
    if (!address) return;
    speech.current = say(address, { onEnd: () => setIsPlaying(false) });
    setIsPlaying(true);
  }, [address, say]);

  useEffect(() => {
    if (!isFocused) return;
    play();
    return () => speech.current?.end();
  }, [isFocused, play, question]);

  return { isPlaying, play };
}
