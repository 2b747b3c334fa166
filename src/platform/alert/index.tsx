import { Alert } from "react-native";
import { coverTime, uncover } from "../cover";
import type { AlertButton, AlertRequest } from "./types";

/** When the learner has answered the last one. */
let answered = -coverTime;

/** One that follows another waits a moment: a second press was still meant for the first. */
export function showAlert({ title, message, buttons, cancelable }: AlertRequest) {
  const show = () =>
    Alert.alert(title, message, buttons.map(thatUncovers), {
      cancelable,
      onDismiss: uncover,
    });
  const wait = answered + coverTime - performance.now();
  if (wait > 0) setTimeout(show, wait);
  else show();
}

const thatUncovers = (button: AlertButton): AlertButton => ({
  ...button,
  onPress: () => {
    answered = performance.now();
    uncover();
    button.onPress?.();
  },
});

/** Stands once at the root. The phone draws its own alerts. */
export const AlertHost = () => null;
