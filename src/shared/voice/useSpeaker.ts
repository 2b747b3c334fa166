import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { currentNetwork } from "@/platform/network";
import type { SpeechEvents, Step } from "./types";
import { useVoice } from "./useVoice";

type Speak = (
  what: string | readonly Step[] | null | undefined,
  events?: SpeechEvents,
) => Promise<void>;

/**
 * Gives the function that a speaker's press calls. Without a network it tells the learner so. The
 * last press of all speakers counts, and leaving the screen ends it.
 */
export function useSpeaker(): Speak {
  const { translations } = useTranslate();
  const alert = useAlert();
  const say = useVoice();

  return async (what, events) => {
    if (!what) return;
    // This silent wait holds the voice until the network has answered. Whatever is pressed
    // meanwhile takes the voice away, and so the last press wins.
    const press = say([{ wait: Infinity }]);
    const { isReachable } = await currentNetwork();
    if (press.isSpeaking() && isReachable) {
      say(what, events);
      return;
    }
    if (press.isSpeaking()) {
      press.end();
      alert({
        title: translations["Alert.Title.Error"],
        content: translations["Alert.Content.LoginContent2"],
      });
    }
    events?.onEnd?.(false);
  };
}
