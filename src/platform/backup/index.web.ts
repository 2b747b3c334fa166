/** Browsers back nothing up. */
export const leaveOutOfBackup = async (_path: string): Promise<void> => {};
