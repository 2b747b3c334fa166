const label = "[a-z\\d](?:[a-z\\d-]*[a-z\\d])?";
const webAddress = new RegExp(
  [
    "^http(?:s?://)?",
    `(?:(?:${label}\\.)+[a-z]{2,}|\\d{1,3}(?:\\.\\d{1,3}){3})`,
    "(?::\\d+)?",
    "(?:/[-a-z\\d%_.~+]*)*",
    "(?:\\?[;&a-z\\d%_.~+=-]*)?",
    "(?:#[-a-z\\d_]*)?$",
  ].join(""),
  "i",
);

/** Whether a text is a web address, as far as pictures have them. */
export const isUrl = (text: string): boolean => webAddress.test(text);

/** Books hold several pictures in one text, separated by "|". Where one is drawn, it is the first. */
export const firstAddress = (addresses: string): string => addresses.split("|")[0].trim();
