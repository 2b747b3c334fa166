import { fileUrl } from "../files";
import { createSound } from "./createSound";
import type { Sound, SoundEvents } from "./types";

export const loadSound = (address: string, events: SoundEvents): Sound =>
  createSound((reports) => {
    const audio = new Audio();
    let isWanted = false;
    let isReleased = false;
    audio.preload = "auto";
    audio.onloadedmetadata = reports.loaded;
    audio.onprogress = reports.moved;
    audio.ontimeupdate = reports.moved;
    audio.onended = reports.finished;
    audio.onerror = reports.failed;

    const opened = sourceOf(address).then((source) => {
      if (!isReleased) audio.src = source;
    });
    opened.catch(reports.failed);

    return {
      play: () => {
        isWanted = true;
        opened
          .then(() => (isWanted ? audio.play() : undefined))
          // When a pause comes before the sound has begun, `play` rejects as well: that is no
          // failure.
          .catch((error: Error) => error.name !== "AbortError" && reports.failed());
      },
      pause: () => {
        isWanted = false;
        audio.pause();
      },
      release: () => {
        isReleased = true;
        audio.removeAttribute("src");
        audio.load();
      },
      setRate: (rate) => {
        // When a file is loaded, the browser goes back to the default rate.
        audio.defaultPlaybackRate = rate;
        audio.playbackRate = rate;
      },
      seek: (position) => {
        audio.currentTime = position;
      },
      position: () => audio.currentTime,
      duration: () => (Number.isFinite(audio.duration) ? audio.duration : 0),
    };
  }, events);

const sourceOf = async (address: string) =>
  address.startsWith("opfs:") ? fileUrl(address) : address;
