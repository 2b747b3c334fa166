import { useEffect, useLayoutEffect, useReducer, useState } from "react";
import { Platform, StyleSheet, View } from "react-native";
import type { ViewProps } from "react-native";

/**
 * What newly lies under a finger takes no presses for this long: they were meant for what lay there
 * before. The keyboard, screen readers and the way back are never held.
 */
export const coverTime = 400;

const covers = new Set<() => void>();

/** To be told by whatever leaves a page that it lay over. */
export const uncover = () => covers.forEach((coverAgain) => coverAgain());

/**
 * Lies over its neighbours, which are newly there, and is gone once a learner may have looked at them.
 * Those that aren't in front it keeps covered.
 */
export function Cover({ isInFront = true }: { isInFront?: boolean }) {
  const [uncoverings, coverAgain] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    covers.add(coverAgain);
    return () => {
      covers.delete(coverAgain);
    };
  }, []);

  return isInFront ? <BriefLayer key={uncoverings} /> : <Layer />;
}

/** The same for a sheet, a dialog or a menu: what it lay over is newly there when it leaves. */
export function SheetCover({ isOpen }: { isOpen: boolean }) {
  useEffect(() => (isOpen ? uncover : undefined), [isOpen]);
  return <Cover isInFront={isOpen} />;
}

function BriefLayer() {
  const [isDue, setIsDue] = useState(false);
  const [isTouched, setIsTouched] = useState(false);

  useLayoutEffect(() => {
    const timer = setTimeout(() => setIsDue(true), coverTime);
    return () => clearTimeout(timer);
  }, []);

  // A browser presses whatever lies below a finger that is lifted: the layer waits for that.
  const release = () => void setTimeout(() => setIsTouched(false), 50);
  return isDue && !isTouched ? null : (
    <Layer
      onTouchStart={() => setIsTouched(true)}
      onTouchEnd={release}
      onTouchCancel={release}
    />
  );
}

const Layer = (touches: ViewProps) => (
  <View {...touches} collapsable={false} style={styles.layer} />
);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    // Gestures on Android pass through a view without any colour.
    backgroundColor: Platform.OS === "android" ? "#00000001" : undefined,
  },
});
