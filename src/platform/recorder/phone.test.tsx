import { setAudioModeAsync } from "expo-audio";
import { recordTake } from ".";

const mockListeners = new Set<(status: object) => void>();

jest.mock("expo-audio", () => ({
  RecordingPresets: { HIGH_QUALITY: {} },
  setAudioModeAsync: jest.fn(async () => {}),
  AudioModule: {
    AudioRecorder: class {
      addListener(_event: string, listener: (status: object) => void) {
        mockListeners.add(listener);
        return { remove: () => mockListeners.delete(listener) };
      }
      async prepareToRecordAsync() {}
      record() {}
      async stop() {
        const status = { isFinished: true, hasError: false, url: "file:///take.m4a" };
        mockListeners.forEach((listener) => listener(status));
      }
    },
  },
}));
jest.mock("../files/native", () => ({ plainPath: (uri: string) => uri }));
jest.mock("../log");
jest.mock("../permissions", () => ({ askPermission: async () => "granted" }));

let listens: () => void;

test("a take is kept, though the phone can't go back to its mode for sounds alone", async () => {
  jest.useFakeTimers();
  const take = recordTake({ limit: 10, onStart: () => listens() });
  await new Promise<void>((resolve) => (listens = resolve));
  jest.mocked(setAudioModeAsync).mockRejectedValue(new Error("Media services failed"));
  take.stop();
  expect(await take.ended).toEqual({ file: "file:///take.m4a" });
  jest.useRealTimers();
});
