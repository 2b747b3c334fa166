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
 * Gives the player bar the sounds of a list, and keeps the item that it plays in view. When a list
 * comes back to the front, the player returns to it, at the item where it left.
 */
export function usePlaylist<Item>({ items, audioOf, showRow }: Playlist<Item>) {
  const { dispatch, getState } = useStore<RootState>();
  const isFocused = useIsFocused();
  const index = useAppSelector((state) => state.mediaPlayer.currentAudioIndex);
  /** The sounds that the player got from this list, and the item that it had reached among them. */
  const own = useRef({ track: [] as (string | null)[], place: 0 });

  const follow = useEffectEvent(() => {
    const { currentTrack, currentAudioIndex } = getState().mediaPlayer;
    // The player may hold the sounds of another list.
    if (currentTrack !== own.current.track) return;
    own.current.place = currentAudioIndex;
    if (currentAudioIndex < items.length) showRow(currentAudioIndex);
  });

  const hand = useEffectEvent(() => {
    const { currentTrack, audio } = getState().mediaPlayer;
    const { place } = own.current;
    const track = items.map((item) => audioOf(item) ?? null);
    // A list that is read again mostly has the same sounds. Then it stays where the learner
    // has scrolled to.
    const isSame = track.join() === currentTrack.join();
    own.current.track = isSame ? currentTrack : track;
    if (isSame) return;

    dispatch(mediaPlayer.setCurrentTrack(track));
    dispatch(mediaPlayer.setCurrentAudioIndex(place));
    // The player keeps its place in the list, where another item stands now.
    if (audio && track.length) dispatch(mediaPlayer.setAudio(track[place]));
    follow();
  });
  useEffect(() => {
    if (isFocused) hand();
  }, [items, isFocused]);

  useEffect(() => follow(), [index]);
}
