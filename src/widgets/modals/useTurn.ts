import { useLayoutEffect, useRef, useState } from "react";
import { Platform } from "react-native";

/** Of the overlays that are asked for, the one on view and behind it those that wait. */
const line: (() => void)[] = [];

/** When another page takes an overlay away, the phone may not tell. */
const longestLeave = 600;

/**
 * An iPhone shows one overlay at a time. Another one that is asked for then never comes, and nobody is
 * told: it waits until the first has gone. Answers with what its `Modal` needs.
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

/** Answers with the way out. */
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
