import { useRecorder } from "@/shared/voice/useRecorder";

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
    /** The file to save, if there is one. A take that still runs ends, and is the one. */
    finishTake: async () => (await _stopRecorder()) ?? tempFilePath,
  };
}
