import { PermissionsAndroid, Platform } from "react-native";
import { askStartPermissions } from ".";

let mockComeToFront = () => {};
jest.mock("expo-audio", () => ({}));
jest.mock("expo-camera", () => ({ Camera: {} }));
jest.mock("../appState", () => ({
  untilInFront: () => new Promise<void>((goOn) => (mockComeToFront = goOn)),
}));

test("on Android, the start asks for nothing before the app's window is there", async () => {
  jest.replaceProperty(Platform, "OS", "android");
  const ask = jest.spyOn(PermissionsAndroid, "requestMultiple");
  ask.mockResolvedValue({ "android.permission.CAMERA": "granted" } as never);
  const answer = askStartPermissions();
  await new Promise(setImmediate);
  expect(ask).not.toHaveBeenCalled();
  mockComeToFront();
  expect(await answer).toBe("granted");
});
