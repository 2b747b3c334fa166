let isRunning = false;

/** While the page that downloads an album is open, the tab bar ignores presses. */
export const isDownloadingAlbum = () => isRunning;

export const setDownloadingAlbum = (isDownloading: boolean) => {
  isRunning = isDownloading;
};
