/** Call it when a drag begins: it then presses nothing when it ends. Phones see to that themselves. */
export const startDrag = () => {};
