const pictures = require.context("../../assets/screen", true, /^[^@]+[.]png$/);
const kept: HTMLImageElement[] = [];

/** A browser would fetch each picture only when its button is already there. */
export function preloadPictures() {
  for (const name of pictures.keys()) {
    const image = new Image();
    image.fetchPriority = "low";
    image.src = (pictures(name) as { uri: string }).uri;
    kept.push(image);
  }
}
