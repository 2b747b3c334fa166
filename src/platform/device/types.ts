export type DeviceFacts = {
  /** On iOS the device's identifier, on Android its name. */
  model: string;
  systemVersion: string;
  appVersion: string;
};
