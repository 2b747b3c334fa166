import type { AudioPlaylistStatus } from "expo-audio";
import { AudioManager, PlaybackNotificationManager } from "react-native-audio-api";
import { log } from "../log";
import type { QueuedTrack, RemoteButton } from "./types";

/** The lock screen's controls. On Android they also keep the app alive while it plays. */
const shown = ["play", "pause", "nextTrack", "previousTrack"] as const;
const left = ["skipForward", "skipBackward", "seekTo"] as const;

let isShown = false;

const tell = (work: Promise<unknown>) =>
  void work.catch((error) => log.warn("lockScreen", error));

export function showControls(track: QueuedTrack, status: AudioPlaylistStatus) {
  tell(show(track, status));
}

async function show(
  { title, artist, artwork }: QueuedTrack,
  status: AudioPlaylistStatus,
) {
  const isFirst = !isShown;
  isShown = true;
  // The playlist's own library owns the phone's audio session.
  if (isFirst) AudioManager.disableSessionManagement();
  await PlaybackNotificationManager.show({
    title,
    artist,
    artwork,
    duration: status.duration,
    elapsedTime: status.currentTime,
    speed: status.playbackRate,
    state: status.playing ? "playing" : "paused",
  });
  if (!isFirst) return;
  for (const name of shown) await PlaybackNotificationManager.enableControl(name, true);
  for (const name of left) await PlaybackNotificationManager.enableControl(name, false);
}

export function hideControls() {
  isShown = false;
  tell(PlaybackNotificationManager.hide());
}

const buttons = {
  playbackNotificationPlay: "play",
  playbackNotificationPause: "pause",
  playbackNotificationNextTrack: "next",
  playbackNotificationPreviousTrack: "previous",
} as const satisfies Record<string, RemoteButton>;

/** Returns the function that ends the listening. */
export function onRemoteButton(listener: (button: RemoteButton) => void): () => void {
  const subscriptions = Object.entries(buttons).map(([event, button]) =>
    PlaybackNotificationManager.addEventListener(event as keyof typeof buttons, () =>
      listener(button),
    ),
  );
  return () => subscriptions.forEach((subscription) => subscription?.remove());
}
