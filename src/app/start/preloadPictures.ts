/** Phones have the app's pictures at hand. */
export const preloadPictures = () => {};
