import { setAudioModeAsync } from "expo-audio";
import { Platform } from "react-native";
import { allowRecording, setAudioMode } from "./audioMode";

jest.mock("expo-audio", () => ({ setAudioModeAsync: jest.fn(async () => {}) }));

test("Android sets the mode once, as each time it turns a call to the loudspeaker", async () => {
  const system = jest.replaceProperty(Platform, "OS", "android");
  await setAudioMode();
  await allowRecording(true);
  await allowRecording(false);
  await setAudioMode();
  expect(setAudioModeAsync).toHaveBeenCalledTimes(1);
  system.restore();
});
