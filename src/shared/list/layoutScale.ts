import { PageDimensions } from "@/widgets/theme";

/** Widths of word lists are given for a screen 375 points wide, times this. */
export const layoutScale = PageDimensions.multiplier;
