import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useStore } from "react-redux";
import type { RootState } from "@/kit/store";
import { loadSound } from "@/platform/shortSound";
import type { Sound } from "@/platform/shortSound/types";
import { actions as adAudio } from "@/shared/voice/state";

/** The list's one voice: a word silences the one before, and leaving the list silences it. */
export function useWordSound() {
  const { dispatch, getState } = useStore<RootState>();
  const last = useRef<Sound>(null);

  useFocusEffect(
    useCallback(
      () => () => {
        const { sound } = getState().adAudio;
        if (sound && sound === last.current) dispatch(adAudio.stopSound());
      },
      [dispatch, getState],
    ),
  );

  return useCallback(
    (address: string) => {
      const sound = loadSound(address, { onEnd: () => dispatch(adAudio.stopSound()) });
      last.current = sound;
      dispatch(adAudio.setSound(sound));
      dispatch(adAudio.playSound());
      sound.play();
    },
    [dispatch],
  );
}
