import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useAppDispatch } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { currentNetwork } from "@/platform/network";
import { loadSound } from "@/platform/shortSound";
import { actions as adAudio } from "./state";

/** The last press of any speaker. An earlier one that still waits for the network stays silent. */
let lastPress: object | null = null;

/**
 * Gives the function that a speaker's press calls: it plays a sound from the web in the app's one
 * slot, in place of what was there. Leaving the screen ends it.
 */
export function useSpeaker(): (address: string | null | undefined) => Promise<void> {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const alert = useAlert();
  const ownPress = useRef<object>(null);

  useFocusEffect(
    useCallback(
      () => () => {
        if (!ownPress.current || ownPress.current !== lastPress) return;
        lastPress = null;
        dispatch(adAudio.stopSound());
      },
      [dispatch],
    ),
  );

  return async (address) => {
    if (!address) return;
    const press = {};
    lastPress = ownPress.current = press;
    const { isReachable } = await currentNetwork();
    if (press !== lastPress) return;
    if (!isReachable) {
      alert({
        title: translations["Alert.Title.Error"],
        content: translations["Alert.Content.LoginContent2"],
      });
      return;
    }
    const sound = loadSound(address, { onEnd: () => dispatch(adAudio.stopSound()) });
    dispatch(adAudio.setSound(sound));
    dispatch(adAudio.playSound());
    sound.play();
  };
}
