import { requestRecordingPermissionsAsync } from "expo-audio";
import { Camera } from "expo-camera";
import { Linking, PermissionsAndroid, Platform } from "react-native";
import { untilInFront } from "../appState";
import { log } from "../log";
import { createQueue } from "../queue";
import type { Permission } from "./types";

const questions = createQueue();

/**
 * Asks one question after the other. While one is open, Android itself refuses a second. It also
 * fails when the app has no window yet: when a running app is opened again, its pages may be there
 * before the window.
 */
const oneAtATime = <Answer>(ask: () => Promise<Answer>) =>
  questions(async () => {
    if (Platform.OS === "android") await untilInFront();
    return ask();
  });

const android13 = 33;
const { CAMERA, READ_MEDIA_AUDIO, READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE } =
  PermissionsAndroid.PERMISSIONS;

/** Asks for what the app can't start without. */
export async function askStartPermissions(): Promise<"granted" | "refused"> {
  if (Platform.OS !== "android") {
    // A refusal from an earlier start reads "blocked" and doesn't hold the app up.
    return (await askPermission("camera")) === "denied" ? "refused" : "granted";
  }
  const needed = Platform.Version >= android13 ? [CAMERA, READ_MEDIA_AUDIO] : [CAMERA];
  const answers = await oneAtATime(() =>
    PermissionsAndroid.requestMultiple([
      ...needed,
      READ_EXTERNAL_STORAGE,
      WRITE_EXTERNAL_STORAGE,
    ]),
  );
  return needed.every((name) => answers[name] === "granted") ? "granted" : "refused";
}

export async function askPermission(name: "camera" | "microphone"): Promise<Permission> {
  const answer = await oneAtATime(
    name === "camera"
      ? Camera.requestCameraPermissionsAsync
      : requestRecordingPermissionsAsync,
  );
  if (answer.granted) return "granted";
  return answer.canAskAgain ? "denied" : "blocked";
}

/** Only looks, and asks nothing. */
export const mayUseCamera = async (): Promise<boolean> =>
  (await Camera.getCameraPermissionsAsync()).granted;

/** Android before 13 shows notifications without asking. On iOS the push library asks. */
export async function askNotificationsOnAndroid(): Promise<boolean> {
  if (Platform.OS !== "android" || Platform.Version < android13) return true;
  const answer = await oneAtATime(() =>
    PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS),
  );
  return answer === "granted";
}

export function openSystemSettings() {
  Linking.openSettings().catch((error) => log.warn("openSystemSettings", error));
}
