/** Phones tell an app's language by their own settings. */
export const setPageLanguage = (_tag: string) => {};
