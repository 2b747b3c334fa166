import { useState } from "react";
import type { TakeName } from "@/data/takes";
import { useRecorder } from "@/shared/voice/useRecorder";

const limit = 30;

/** The learner's takes of a practice. */
export function useTake() {
  const { _startRecorder, _stopRecorder, isRecording, ...last } = useRecorder();
  const [isStarting, setIsStarting] = useState(false);

  /**
   * Answers whether the microphone listens. However the take ends, `onTake` gets its file: it knows
   * where the take belongs.
   */
  const record = async (fileName: TakeName, onTake?: (file: string) => void) => {
    setIsStarting(true);
    const isListening = await _startRecorder({
      fileName,
      limit,
      getRecordResult: onTake,
    });
    setIsStarting(false);
    return isListening;
  };

  return {
    ...last,
    record,
    stop: _stopRecorder,
    isRecording,
    /** From the press on: nothing may lead away from a take, or sound into it. */
    isBusy: isStarting || isRecording,
  };
}
