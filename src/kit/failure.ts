import { translations } from "@/i18n/translations";
import { showAlert } from "@/platform/alert";
import { log } from "@/platform/log";

let isOnView = false;

/** Tells the learner, once however much fails at a time, that something was not read or stored. */
export function tellFailure() {
  if (isOnView) return;
  isOnView = true;
  showAlert({
    title: translations["Alert.Title.Error"],
    message: translations["Alert.Content.CannotConnectDatabase"],
    buttons: [
      { text: translations["Alert.Title.Check2"], onPress: () => (isOnView = false) },
    ],
    cancelable: false,
  });
}

/** For what a press sets off and nobody waits for: the learner is told when it fails. */
export function attempt(work: Promise<unknown>) {
  work.catch((error) => {
    log.error("press", error);
    tellFailure();
  });
}
