import type { ComponentProps } from "react";
import { useAppSelector } from "@/kit/store";
import { SoundButton } from "../SoundButton";

type Props = Pick<ComponentProps<typeof SoundButton>, "size" | "roomStyle"> & {
  /** Null in a test, which lets nobody listen twice. */
  replayAudio: (() => void) | null;
};

/** Shows that the page speaks and, in a test, that it has spoken. */
export function Speaker({ replayAudio, ...look }: Props) {
  const isPlaying = useAppSelector((state) => state.examArea.audio.isPlaying);
  const isHeld = useAppSelector((state) => state.examArea.examSettings.pause);
  const isPlayed = useAppSelector((state) => state.examArea.audio.isPlayed);

  return (
    <SoundButton
      {...look}
      disabled={isPlaying || !replayAudio}
      isSpeaking={isPlaying && !isHeld}
      isSpent={!replayAudio && isPlayed && !isPlaying}
      onPress={() => replayAudio?.()}
    />
  );
}
