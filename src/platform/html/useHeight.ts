import { useEffect, useEffectEvent, useState } from "react";

/** The height of a text: 0 until it has been measured. */
export function useHeight(onReady?: () => void) {
  const [height, setHeight] = useState(0);
  const isReady = height > 0;
  const tell = useEffectEvent(() => onReady?.());

  useEffect(() => {
    if (isReady) tell();
  }, [isReady]);
  return [height, setHeight] as const;
}
