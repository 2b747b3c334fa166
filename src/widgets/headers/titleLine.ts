/** The line that a header's texts share: smaller ones then stand on the same ground as the title. */
export const titleLine = { fontSize: 18, lineHeight: 26 };
