import { BackHandler } from "react-native";

/**
 * Asks the newest handler first when the learner goes back. One that answers true has dealt
 * with it; when none does, the app goes back one screen. Returns the function that ends it.
 */
export function onBackPress(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
  return () => subscription.remove();
}

/** Tells how to go back one screen. The navigator on phones knows by itself. */
export function connectBack(_goBack: () => boolean): () => void {
  return () => {};
}
