import { StyleSheet } from "react-native";
import { attempt } from "@/kit/failure";
import { SpeakerButton } from "@/shared/voice/SpeakerButton";
import { useRecording } from "./useRecording";

type Props = {
  voice: string | null | undefined;
  /** What was recorded, for those who can't see the text beside it. */
  name: string;
};

/** Pale without a recording. */
export function RecordingSpeaker({ voice, name }: Props) {
  const { isPlaying, toggle } = useRecording(voice);

  return (
    <SpeakerButton
      name={name}
      isSpeaking={isPlaying}
      canStop
      disabled={!voice}
      style={[styles.button, !voice && styles.pale]}
      onPress={() => attempt(toggle())}
    />
  );
}

const styles = StyleSheet.create({
  button: { height: 44 },
  pale: { opacity: 0.35 },
});
