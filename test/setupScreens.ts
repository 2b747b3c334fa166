require("react-native-reanimated").setUpTests?.();
jest.mock("expo-video", () => ({ useVideoPlayer: () => ({}), VideoView: "VideoView" }));
jest.mock("expo-audio", () => ({
  useAudioPlayer: () => ({}),
  RecordingPresets: {},
}));
jest.mock("@/platform/backup", () => ({ leaveOutOfBackup: async () => {} }));
jest.mock("react-native-webview", () => ({ WebView: "WebView" }));
jest.mock("react-native-audio-api", () => ({}));
jest.mock("@react-native-google-signin/google-signin", () => ({}));
jest.mock("react-native-fbsdk-next", () => ({}));
