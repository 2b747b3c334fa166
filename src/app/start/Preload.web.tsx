import { loadLaterScreens } from "../later";

const pictures = require.context("../../assets/screen", true, /^[^@]+[.]png$/);
const kept: HTMLImageElement[] = [];

/** A browser would fetch each screen and picture only when they are to be shown. */
export function preload() {
  void loadLaterScreens();
  for (const name of pictures.keys()) {
    const image = new Image();
    image.fetchPriority = "low";
    image.src = (pictures(name) as { uri: string }).uri;
    kept.push(image);
  }
}
