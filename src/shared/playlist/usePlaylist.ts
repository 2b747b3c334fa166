import { useEffect, useEffectEvent } from "react";
import { useStore } from "react-redux";
import { useAppSelector } from "@/kit/store";
import type { RootState } from "@/kit/store";
import { actions as mediaPlayer } from "./state";

type Playlist<Item> = {
  /** In the order of the list. */
  items: readonly Item[];
  audioOf: (item: Item) => string | null | undefined;
  showRow: (index: number) => void;
};

/** Gives the player bar the items of a list, and keeps the one at the player in view. */
export function usePlaylist<Item>({ items, audioOf, showRow }: Playlist<Item>) {
  const { dispatch, getState } = useStore<RootState>();
  const index = useAppSelector((state) => state.mediaPlayer.currentAudioIndex);

  const follow = useEffectEvent(() => {
    if (index < items.length) showRow(index);
  });

  const hand = useEffectEvent(() => {
    const { currentTrack, audio, currentAudioIndex } = getState().mediaPlayer;
    const track = items.map((item) => audioOf(item) ?? null);
    // Read again, a list mostly is the same: then it stays where the learner has scrolled to.
    if (track.join() === currentTrack.join()) return;

    dispatch(mediaPlayer.setCurrentTrack(track));
    // The place stays, and there is another item now.
    if (audio && track.length) dispatch(mediaPlayer.setAudio(track[currentAudioIndex]));
    follow();
  });
  useEffect(() => hand(), [items]);

  useEffect(() => follow(), [index]);
}
