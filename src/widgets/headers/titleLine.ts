/**
 * All texts of a header stand in a line of this height, so that smaller ones share the title's baseline.
 */
export const titleLine = { fontSize: 18, lineHeight: 26 };
