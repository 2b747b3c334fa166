import { nativeApplicationVersion } from "expo-application";
import { manufacturer, modelId, modelName, osVersion } from "expo-device";
import { Platform } from "react-native";
import type { DeviceFacts } from "./types";

export const deviceFacts = (): DeviceFacts => ({
  model: (Platform.OS === "ios" ? modelId : modelName) ?? "",
  systemVersion: osVersion ?? "",
  appVersion: nativeApplicationVersion ?? "",
});

export const deviceManufacturer = async (): Promise<string> => manufacturer ?? "";
