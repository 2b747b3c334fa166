import type { TextKey } from "@/i18n/texts/types";
import { translations } from "@/i18n/translations";
import { showAlert } from "@/platform/alert";
import { log } from "@/platform/log";

let isOnView = false;

/** Something was not read or stored. */
export const tellFailure = () => tell("Alert.Content.CannotConnectDatabase");

/** What the learner has typed was not stored, or what they gave up was not deleted. */
export const tellNotStored = () => tell("Alert.Content.QRScanner1");

/** Once, however much fails at a time. */
function tell(content: TextKey) {
  if (isOnView) return;
  isOnView = true;
  showAlert({
    title: translations["Alert.Title.Error"],
    message: translations[content],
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
