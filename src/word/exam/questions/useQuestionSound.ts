import { useCallback, useEffect, useRef, useState } from "react";
import type { Speech } from "@/shared/voice/types";
import { useVoice } from "@/shared/voice/useVoice";
import type { WordExamQuestion } from "../state";

/** Says the question once, and again at each press. It falls silent with its question. */
export function useQuestionSound(question: WordExamQuestion) {
  const say = useVoice();
  const speech = useRef<Speech>(null);
  const [isPlaying, setIsPlaying] = useState(false);

  const play = useCallback(() => {
    const address = question.mp3_url;
    if (!address) return;
    speech.current = say(address, { onEnd: () => setIsPlaying(false) });
    setIsPlaying(true);
  }, [question, say]);

  useEffect(() => {
    play();
    return () => speech.current?.end();
  }, [play]);

  return { isPlaying, play };
}
