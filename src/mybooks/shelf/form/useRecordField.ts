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
     * Gives `store` the file to save, if there is one. A take that still runs ends, and is the one:
     * when it is lost, the form stays for the next try.
     */
    withTake: async (done: Done, store: (take: string | null) => void) => {
      const take = await _stopRecorder();
      if (isRecording && !take) done(false);
      else store(take ?? tempFilePath);
    },
  };
}
