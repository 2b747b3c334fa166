type Close = () => void;

/** Knows the one row of a list that a swipe has moved. */
export type OpenRow = ReturnType<typeof createOpenRow>;

/** A row is known by the function that shuts it. */
export function createOpenRow() {
  let current: Close | null = null;
  let isSwiping = false;

  const set = (row: Close) => {
    if (current !== row) current?.();
    current = row;
  };
  const forget = (row: Close) => {
    if (current === row) current = null;
  };
  return {
    set,
    forget,
    startSwipe: (row: Close) => {
      isSwiping = true;
      set(row);
    },
    endSwipe: (row: Close, staysOpen: boolean) => {
      setTimeout(() => (isSwiping = false));
      if (!staysOpen) forget(row);
    },
    /** The end of a drag by mouse counts as a click, too: one that nobody meant. */
    isSwiping: () => isSwiping,
    /** Shuts the row. Answers whether there was one: the press has then done its work. */
    close: () => {
      const row = current;
      row?.();
      return row !== null;
    },
  };
}
