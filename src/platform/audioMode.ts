import { setAudioModeAsync } from "expo-audio";
import { log } from "./log";

/** The same for all sounds of the app: the book audio plays on in the background. */
export function setAudioMode() {
  setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: "doNotMix",
  }).catch((error) => log.warn("setAudioMode", error));
}
