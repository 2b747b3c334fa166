import { fileUrl } from "../files";
import { log } from "../log";
import { createReports } from "./reports";
import type { QueuedTrack, RemoteButton, Repeat, TrackQueue } from "./types";

const { report, listen } = createReports();

let player: HTMLAudioElement | null = null;
let tracks: readonly QueuedTrack[] = [];
let active = 0;
/** The active track's file is in the player. */
let isOpen = false;
let isWanted = false;
let rate = 1;
let repeat: Repeat = "none";

const mediaKeys: Partial<Record<MediaSessionAction, RemoteButton>> = {
  play: "play",
  pause: "pause",
  nexttrack: "next",
  previoustrack: "previous",
};

function createPlayer(): HTMLAudioElement {
  const audio = new Audio();
  audio.onended = end;
  audio.ontimeupdate = () => report({ kind: "moved" });
  audio.onerror = () => {
    if (tracks.length > 0) log.warn("trackQueue", "a track can't be played");
  };
  for (const [key, button] of Object.entries(mediaKeys)) {
    navigator.mediaSession?.setActionHandler(key as MediaSessionAction, () =>
      report({ kind: "remote", button }),
    );
  }
  return audio;
}

function end() {
  if (repeat === "track") return open(active);
  if (active + 1 < tracks.length) return open(active + 1);
  if (repeat === "all") return open(0);
  isWanted = false;
  report({ kind: "ended" });
}

function open(index: number) {
  const track = tracks[index];
  if (!track) return;
  const isOther = index !== active;
  active = index;
  if (isOther) report({ kind: "track", index });
  void start(track);
}

async function start(track: QueuedTrack) {
  const audio = (player ??= createPlayer());
  audio.pause();
  isOpen = false;
  try {
    const address = await fileUrl(track.path);
    // Another track may have been chosen meanwhile.
    if (tracks[active] !== track) return;
    audio.src = address;
    isOpen = true;
    audio.defaultPlaybackRate = rate;
    audio.playbackRate = rate;
    show(track);
    if (isWanted) sound();
  } catch (error) {
    log.warn("trackQueue", error);
  }
}

function sound() {
  player?.play().catch((error: Error) => {
    // A pause before the first sound ends a play, too.
    if (error.name !== "AbortError") log.warn("trackQueue", error);
  });
}

function show({ title, artist, artwork }: QueuedTrack) {
  if (!navigator.mediaSession) return;
  navigator.mediaSession.metadata = new MediaMetadata({
    title,
    artist,
    artwork: artwork ? [{ src: artwork }] : [],
  });
}

export const trackQueue: TrackQueue = {
  load: (next) => {
    isWanted = false;
    tracks = next;
    active = 0;
    if (tracks.length === 0) return trackQueue.clear();
    report({ kind: "track", index: 0 });
    void start(tracks[0]);
  },
  clear: () => {
    isWanted = false;
    isOpen = false;
    tracks = [];
    if (!player) return;
    player.pause();
    player.removeAttribute("src");
    player.load();
    if (navigator.mediaSession) navigator.mediaSession.metadata = null;
  },
  play: () => {
    isWanted = true;
    if (isOpen) sound();
  },
  pause: () => {
    isWanted = false;
    player?.pause();
  },
  skipTo: open,
  seek: (position) => {
    if (player) player.currentTime = position;
  },
  setRate: (next) => {
    rate = next;
    if (!player) return;
    player.defaultPlaybackRate = next;
    player.playbackRate = next;
  },
  setRepeat: (next) => {
    repeat = next;
  },
  isPlaying: () => player !== null && !player.paused,
  place: () => ({
    position: player?.currentTime ?? 0,
    duration: Number.isFinite(player?.duration) ? (player?.duration ?? 0) : 0,
  }),
  listen,
};
