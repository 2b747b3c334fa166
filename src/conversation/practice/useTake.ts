import { useState } from "react";
import type { TakeName } from "@/data/takes";
import { useRecorder } from "@/shared/voice/useRecorder";

const limit = 30;

/** The learner's takes of a practice. */
export function useTake() {
  const { _startRecorder, _stopRecorder, isRecording, ...last } = useRecorder();
  const [isStarting, setIsStarting] = useState(false);

  /**
   * Answers whether the microphone is on. `onTake` gets the file however the take ends, and knows
   * which line it belongs to.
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
    /** True from the press on. Meanwhile nothing may lead away from the take, or sound into it. */
    isBusy: isStarting || isRecording,
  };
}
