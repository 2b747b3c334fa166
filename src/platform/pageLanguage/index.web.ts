/** Browsers choose fonts by it, and screen readers a voice. */
export const setPageLanguage = (tag: string) => {
  document.documentElement.lang = tag;
};
