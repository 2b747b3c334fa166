import { AudioModule, RecordingPresets } from "expo-audio";
import type { AudioRecorder } from "expo-audio";
import { Platform } from "react-native";
import { allowRecording } from "../audioMode";
import { plainPath } from "../files/native";
import { askPermission } from "../permissions";
import { createRecorder } from "./createRecorder";
import type { Microphone } from "./createRecorder";

/** What the files of takes end in. */
export const takeExtension = Platform.OS === "ios" ? ".m4a" : ".mp4";

const preset = RecordingPresets.HIGH_QUALITY;
/** One serves all takes: the system has one microphone. */
let recorder: AudioRecorder | null = null;

async function openMicrophone(onCutOff: () => void): Promise<Microphone | null> {
  if ((await askPermission("microphone")) !== "granted") return null;
  // The constructor wants the platform's own settings beside the common ones.
  const settings = {
    ...preset,
    ...(Platform.OS === "ios" ? preset.ios : preset.android),
  };
  const active = (recorder ??= new AudioModule.AudioRecorder(settings));

  let tellFile: (uri: string | null) => void;
  const file = new Promise<string | null>((resolve) => (tellFile = resolve));
  const reports = active.addListener("recordingStatusUpdate", (status) => {
    if (!status.isFinished) return;
    tellFile(status.hasError ? null : status.url);
    onCutOff();
  });
  const close = async () => {
    try {
      await active.stop();
      // The report follows at once, except after some interruptions.
      setTimeout(() => tellFile(active.uri), 1000);
      const uri = await file;
      return uri && plainPath(uri);
    } finally {
      reports.remove();
      await allowRecording(false);
    }
  };

  try {
    await allowRecording(true);
    await active.prepareToRecordAsync(preset);
    active.record();
  } catch (error) {
    await close().catch(() => {});
    throw error;
  }
  return { close };
}

export const recordTake = createRecorder(openMicrophone);
