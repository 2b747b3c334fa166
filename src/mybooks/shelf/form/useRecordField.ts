import { useRecorder } from "@/shared/voice/useRecorder";
import type { Done } from "../saving";

/** For a form with a `RecordField`. */
export function useRecordField() {
  const { _startRecorder, _stopRecorder, isRecording, tempFilePath } = useRecorder();

  return {
    field: {
      isRecording,
      record: tempFilePath,
      onRecorderBtnPress: (isStart: boolean) =>
        void (isStart ? _startRecorder() : _stopRecorder()),
    },
    /**
     * Gives `store` the file of the last take, or null. A take that still runs is ended first. If
     * it is lost, nothing is stored, and the form stays open for another try.
     */
    withTake: async (done: Done, store: (take: string | null) => void) => {
      const take = await _stopRecorder();
      if (isRecording && !take) done(false);
      else store(take ?? tempFilePath);
    },
  };
}
