export { AudioPlayerScreen } from "./audio/screen/AudioPlayerScreen";
export { AlbumDownloadScreen } from "./download/AlbumDownloadScreen";
export { QRScannerScreen } from "./scanner/QRScannerScreen";
export { VideoFullScreen } from "./video/VideoFullScreen";
export { VideoScreen } from "./video/VideoScreen";
