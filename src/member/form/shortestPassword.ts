/** Blanks at either end don't count. The service has the same rule. */
export const shortestPassword = 8;
