import { cacheFolder, writeBytes } from "../files";
import { createRecorder } from "./createRecorder";
import type { Microphone } from "./createRecorder";

export const takeExtension = ".mp4";

/** Players look at what a file holds, so that a browser without MP4 may write its own kind. */
const mimeType = () =>
  ["audio/mp4", "audio/webm"].find((type) => MediaRecorder.isTypeSupported(type));

async function openMicrophone(onCutOff: () => void): Promise<Microphone | null> {
  const stream = await askForStream();
  if (!stream) return null;
  const release = () => stream.getTracks().forEach((track) => track.stop());

  const parts: Blob[] = [];
  const recorder = new MediaRecorder(stream, { mimeType: mimeType() });
  recorder.ondataavailable = ({ data }) => parts.push(data);
  const stopped = new Promise<void>((resolve) => {
    recorder.onstop = () => {
      release();
      resolve();
      onCutOff();
    };
  });
  try {
    await new Promise((resolve, reject) => {
      recorder.onstart = resolve;
      recorder.onerror = reject;
      recorder.start();
    });
  } catch (error) {
    release();
    throw error;
  }

  return {
    close: async () => {
      if (recorder.state !== "inactive") recorder.stop();
      await stopped;
      const sound = new Blob(parts);
      if (sound.size === 0) return null;
      const path = `${cacheFolder}/take${takeExtension}`;
      await writeBytes(path, new Uint8Array(await sound.arrayBuffer()));
      return path;
    },
  };
}

async function askForStream(): Promise<MediaStream | null> {
  try {
    return await navigator.mediaDevices.getUserMedia({ audio: true });
  } catch (error) {
    if (error instanceof DOMException && error.name === "NotAllowedError") return null;
    throw error;
  }
}

export const recordTake = createRecorder(openMicrophone);
