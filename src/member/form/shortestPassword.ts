/** Without the blanks around it, which don't count. The service asks for as much. */
export const shortestPassword = 8;
