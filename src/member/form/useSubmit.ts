import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { log } from "@/platform/log";
import { currentNetwork } from "@/platform/network";
import { useTell } from "./useTell";

/** `goOn` takes the answer, unless the learner has left the page meanwhile and so given it up. */
type Submit = <Answer>(
  ask: () => Promise<Answer>,
  goOn?: (answer: Answer) => unknown,
) => void;

/**
 * Runs what a form asks of the service, one request at a time: a press while one runs does nothing.
 * Without the internet, or without an answer, the learner is told so, if they are still there.
 */
export function useSubmit() {
  const { translations } = useTranslate();
  const { tellError } = useTell();
  const navigation = useNavigation();
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false);

  const run = async (work: () => Promise<void>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      const { isReachable } = await currentNetwork();
      if (!isReachable) return tellError(translations["Alert.Content.LoginContent2"]);
      setIsBusy(true);
      await work();
    } catch (error) {
      log.warn("member form", error);
      if (navigation.isFocused()) tellError(translations["Alert.Content.LoginContent2"]);
    } finally {
      isRunning.current = false;
      setIsBusy(false);
    }
  };
  const submit: Submit = (ask, goOn) =>
    void run(async () => {
      const answer = await ask();
      if (navigation.isFocused()) await goOn?.(answer);
    });
  return { isBusy, submit };
}
