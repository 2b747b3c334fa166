import { createAudioPlaylist } from "expo-audio";
import type { AudioPlaylist } from "expo-audio";
import { setAudioMode } from "../audioMode";
import { fileAt } from "../files/native";
import { hideControls, onRemoteButton, showControls } from "./lockScreen";
import { createReports } from "./reports";
import type { QueuedTrack, Repeat, TrackQueue } from "./types";

const { report, listen } = createReports();
const loops = { none: "none", track: "single", all: "all" } as const;

let playlist: AudioPlaylist | null = null;
let tracks: readonly QueuedTrack[] = [];
let active = 0;
let isAtEnd = false;
let rate = 1;
let repeat: Repeat = "none";
let stopRemote: (() => void) | null = null;

function open(next: readonly QueuedTrack[]): AudioPlaylist {
  const list = createAudioPlaylist({
    sources: next.map(({ path, title }) => ({ uri: fileAt(path).uri, name: title })),
    updateInterval: 250,
    loop: loops[repeat],
  });
  list.addListener("trackChanged", ({ currentIndex }) => {
    // iOS goes back to the first track when the last one has ended.
    if (isAtEnd || list !== playlist || currentIndex === active) return;
    active = currentIndex;
    report({ kind: "track", index: active });
  });
  list.addListener("playlistStatusUpdate", (status) => {
    if (list !== playlist) return;
    showControls(tracks[active], status);
    const isLast = repeat === "none" && active === tracks.length - 1;
    if (status.didJustFinish && isLast && !isAtEnd) {
      isAtEnd = true;
      report({ kind: "ended" });
    }
    report({ kind: "moved" });
  });
  return list;
}

function close() {
  const last = playlist;
  playlist = null;
  // It would play on, and keep its player.
  last?.pause();
  last?.destroy();
  last?.release();
}

export const trackQueue: TrackQueue = {
  load: (next) => {
    if (next.length === 0) return trackQueue.clear();
    setAudioMode();
    stopRemote ??= onRemoteButton((button) => report({ kind: "remote", button }));
    close();
    tracks = next;
    active = 0;
    isAtEnd = false;
    playlist = open(next);
    playlist.playbackRate = rate;
    report({ kind: "track", index: 0 });
    showControls(tracks[0], playlist.currentStatus);
  },
  clear: () => {
    close();
    tracks = [];
    if (!stopRemote) return;
    stopRemote();
    stopRemote = null;
    hideControls();
  },
  play: () => {
    if (isAtEnd) trackQueue.skipTo(active);
    playlist?.play();
  },
  pause: () => playlist?.pause(),
  skipTo: (index) => {
    if (!playlist || !tracks[index]) return;
    const isMove = index !== active || isAtEnd;
    const isOther = index !== active;
    isAtEnd = false;
    active = index;
    if (isMove) playlist.skipTo(index);
    else trackQueue.seek(0);
    if (isOther) report({ kind: "track", index });
  },
  // Rejects when another queue takes its place meanwhile.
  seek: (position) => void playlist?.seekTo(position).catch(() => {}),
  setRate: (next) => {
    rate = next;
    if (playlist) playlist.playbackRate = next;
  },
  setRepeat: (next) => {
    repeat = next;
    if (playlist) playlist.loop = loops[next];
  },
  isPlaying: () => playlist?.playing ?? false,
  place: () => ({
    position: playlist?.currentTime ?? 0,
    duration: playlist?.duration ?? 0,
  }),
  listen,
};
