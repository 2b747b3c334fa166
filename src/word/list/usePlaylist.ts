import { useEffect, useEffectEvent } from "react";
import { useStore } from "react-redux";
import { useAppSelector } from "@/kit/store";
import type { RootState } from "@/kit/store";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { actions as mediaPlayer } from "@/shared/playlist/state";
import { wordAudio } from "./wordAudio";

/** Gives the player bar the words in their order, and keeps the word at the player in view. */
export function usePlaylist(words: DecoratedWord[], showRow: (index: number) => void) {
  const { dispatch, getState } = useStore<RootState>();
  const index = useAppSelector((state) => state.mediaPlayer.currentAudioIndex);

  const follow = useEffectEvent(() => {
    if (index < words.length) showRow(index);
  });

  useEffect(() => {
    const { currentTrack, audio, currentAudioIndex } = getState().mediaPlayer;
    const track = words.map((word) => wordAudio(word) ?? null);
    // Read again, a list mostly is the same: then it stays where the learner has scrolled to.
    if (track.join() === currentTrack.join()) return;

    dispatch(mediaPlayer.setCurrentTrack(track));
    // The place stays, and there is another word now.
    if (audio && track.length) dispatch(mediaPlayer.setAudio(track[currentAudioIndex]));
    follow();
  }, [dispatch, getState, words]);

  useEffect(() => follow(), [index]);
}
