import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import type { DialogueLine } from "@/data/client/conversation";
import { say } from "@/shared/voice/say";
import type { Speech } from "@/shared/voice/types";
import { silence } from "@/shared/voice/voice";

/**
 * Plays a dialogue line by line: the partners' lines speak by themselves, and the learner's wait.
 * The place is that of the current line.
 */
export function useRolePlay(lines: readonly DialogueLine[], character: string) {
  const speech = useRef<Speech>(null);
  const [place, setPlace] = useState(0);
  /** A partner's line is playing. At its end, the next one begins. */
  const [isSpeaking, setIsSpeaking] = useState(false);

  const begin = useCallback(() => {
    speech.current?.end();
    const steps = lines.map((line) =>
      line.character === character ? { wait: Infinity } : { sound: line.audio || null },
    );
    speech.current = say(steps, {
      onStep: (next) => {
        setPlace(next);
        setIsSpeaking(lines[next].character !== character);
      },
      onEnd: () => setIsSpeaking(false),
    });
  }, [lines, character]);

  useEffect(() => {
    if (lines.length > 0) begin();
    return () => speech.current?.end();
  }, [begin, lines]);

  // Pauses while another screen lies over the role play.
  useFocusEffect(
    useCallback(() => {
      speech.current?.goOn();
      return () => speech.current?.hold();
    }, []),
  );

  return {
    place,
    isSpeaking,
    begin,
    goOn: () => speech.current?.next(),
    /** Cuts the partner's line off. */
    hush: silence,
  };
}
