import { lockAsync, OrientationLock, unlockAsync } from "expo-screen-orientation";

// A desktop browser refuses to turn, and some tablets do. The screens work all the same.
const ignore = () => {};

export const lockPortrait = (): Promise<void> =>
  lockAsync(OrientationLock.PORTRAIT_UP).catch(ignore);

export const lockLandscape = (): Promise<void> =>
  lockAsync(OrientationLock.LANDSCAPE).catch(ignore);

export const unlockOrientation = (): Promise<void> => unlockAsync().catch(ignore);
