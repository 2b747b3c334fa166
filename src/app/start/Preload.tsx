/** Phones have the app's pictures and screens at hand. */
export const Preload = () => null;
