import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";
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

/**
 * Gives the player bar the items of a list, and keeps the one at the player in view. A list that lay
 * below another one gets the player back.
 */
export function usePlaylist<Item>({ items, audioOf, showRow }: Playlist<Item>) {
  const { dispatch, getState } = useStore<RootState>();
  const isFocused = useIsFocused();
  const index = useAppSelector((state) => state.mediaPlayer.currentAudioIndex);
  /** What the player got of this list, and where it stood with it. */
  const own = useRef({ track: [] as (string | null)[], place: 0 });

  const follow = useEffectEvent(() => {
    const { currentTrack, currentAudioIndex } = getState().mediaPlayer;
    // It may have another list's.
    if (currentTrack !== own.current.track) return;
    own.current.place = currentAudioIndex;
    if (currentAudioIndex < items.length) showRow(currentAudioIndex);
  });

  const hand = useEffectEvent(() => {
    const { currentTrack, audio } = getState().mediaPlayer;
    const { place } = own.current;
    const track = items.map((item) => audioOf(item) ?? null);
    // Read again, a list mostly is the same: then it stays where the learner has scrolled to.
    const isSame = track.join() === currentTrack.join();
    own.current.track = isSame ? currentTrack : track;
    if (isSame) return;

    dispatch(mediaPlayer.setCurrentTrack(track));
    dispatch(mediaPlayer.setCurrentAudioIndex(place));
    // The place stays, and there is another item now.
    if (audio && track.length) dispatch(mediaPlayer.setAudio(track[place]));
    follow();
  });
  useEffect(() => {
    if (isFocused) hand();
  }, [items, isFocused]);

  useEffect(() => follow(), [index]);
}
