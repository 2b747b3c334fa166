import { useLayoutEffect, useRef, useState } from "react";
import { Platform } from "react-native";

/** All overlays that are asked for: the first is on view, the others wait behind it. */
const line: (() => void)[] = [];

/**
 * Milliseconds after which an overlay counts as gone. The phone may not report it when another page
 * takes the overlay away.
 */
const longestLeave = 600;

/**
 * An iPhone shows one overlay at a time. One that is asked for while another is on view never
 * comes, and the phone doesn't report that. So each waits here until the one before it has gone.
 * Answers with the props that its `Modal` needs.
 */
export const useTurn =
  Platform.OS === "ios" ? useLine : (isWanted: boolean) => ({ visible: isWanted });

function useLine(isWanted: boolean) {
  const [isNext, setIsNext] = useState(false);
  const leave = useRef(() => {});

  useLayoutEffect(() => {
    if (!isWanted) return;
    const show = () => setIsNext(true);
    const end = standInLine(show);
    return () => {
      setIsNext(false);
      if (line[0] !== show) return end();
      leave.current = end;
      setTimeout(end, longestLeave);
    };
  }, [isWanted]);

  return { visible: isWanted && isNext, onDismiss: () => leave.current() };
}

/** Answers with the function that leaves the line. */
function standInLine(show: () => void): () => void {
  line.push(show);
  if (line[0] === show) show();
  return () => {
    const place = line.indexOf(show);
    if (place < 0) return;
    line.splice(place, 1);
    if (place === 0) line[0]?.();
  };
}
