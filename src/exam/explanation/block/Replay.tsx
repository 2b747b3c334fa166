import { useState } from "react";
import type { ComponentProps } from "react";
import { useSpeaker } from "@/shared/voice/useSpeaker";
import { SoundButton } from "../../SoundButton";

type Props = {
  /** Without one nothing is shown. */
  address?: string;
  size?: ComponentProps<typeof SoundButton>["size"];
};

/** Plays a recording again, once for each press. */
export function Replay({ address, size = "line" }: Props) {
  const speak = useSpeaker();
  const [isPlaying, setIsPlaying] = useState(false);
  if (!address) return null;

  const play = () => {
    if (isPlaying) return;
    setIsPlaying(true);
    void speak(address, { onEnd: () => setIsPlaying(false) });
  };

  return (
    <SoundButton
      aria-busy={isPlaying}
      size={size}
      isSpeaking={isPlaying}
      onPress={play}
    />
  );
}
