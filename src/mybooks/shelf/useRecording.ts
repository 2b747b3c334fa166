import { findRecording } from "@/data/recordings";
import { useSound } from "@/shared/voice/useSound";

/** For a button that plays a recording of the learner's own, by its address, and stops it. */
export function useRecording(voice: string | null | undefined) {
  const { isPlaying, togglePlay } = useSound();
  return { isPlaying, toggle: async () => togglePlay(await findRecording(voice)) };
}
