import { NativeModule, requireNativeModule } from "expo";
import { Platform } from "react-native";
import type { RemoteButton } from "./trackQueue/types";

type Control = RemoteButton | "headphonesOut";
declare class SoundControls extends NativeModule<{
  control: (event: { name: Control }) => void;
}> {}

/** Our own part of the Android app; iPhones do without. Only phone sides import this. */
const native =
  Platform.OS === "android" ? requireNativeModule<SoundControls>("SoundControls") : null;

/** Returns the function that ends the listening. */
export function onSoundControl(listener: (control: Control) => void): () => void {
  const subscription = native?.addListener("control", ({ name }) => listener(name));
  return () => subscription?.remove();
}
