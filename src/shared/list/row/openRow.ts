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
    /**
     * Browsers take the end of a drag by mouse for a click, which nobody meant. While this is true,
     * a click is to be ignored.
     */
    isSwiping: () => isSwiping,
    /** Shuts the row. Answers whether one was open: the press that shut it shall do nothing else. */
    close: () => {
      const row = current;
      row?.();
      return row !== null;
    },
  };
}
