import Constants from "expo-constants";
import type { DeviceFacts } from "./types";

export const deviceFacts = (): DeviceFacts => ({
  model: "Browser",
  systemVersion: "Web",
  appVersion: Constants.expoConfig?.version ?? "",
});

export const deviceManufacturer = async (): Promise<string> => "Web";
