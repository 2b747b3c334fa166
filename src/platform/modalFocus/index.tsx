import { createContext, use, useEffect, useReducer, useRef } from "react";
import { AccessibilityInfo, Platform, StyleSheet, View } from "react-native";
import type { LayersProps } from "./types";

const Count = createContext<(change: 1 | -1) => void>(() => {});

/** TalkBack stays out of the page while something lies over it. */
export function Layers({ page, children }: LayersProps) {
  const [covers, count] = useReducer(
    (before: number, change: 1 | -1) => before + change,
    0,
  );

  return (
    <>
      <View
        collapsable={false}
        importantForAccessibility={covers > 0 ? "no-hide-descendants" : "auto"}
        style={styles.page}
      >
        {page}
      </View>
      <Count value={count}>{children}</Count>
    </>
  );
}

/**
 * Gives the props for a view that lies over its neighbours: screen readers come to it. VoiceOver stays
 * in it by itself; TalkBack needs `Layers` for that, and comes only to what is `accessible`.
 */
export function useModalFocus(isShown: boolean) {
  const ref = useRef<View>(null);
  const count = use(Count);

  useEffect(() => {
    if (!isShown) return;
    const stay = takeFocus(ref.current);
    count(1);
    return () => {
      stay();
      count(-1);
    };
  }, [isShown, count]);

  return {
    ref,
    accessibilityViewIsModal: isShown,
    accessible: isShown && Platform.OS === "android",
  };
}

/** Milliseconds from the effects of a new view until it has slid to its place. */
const arrival = 500;

let coming: ReturnType<typeof setTimeout>;

/**
 * Sends a screen reader to a view: to a part of a dialog, for one, that takes the place of another
 * part. Of several calls, the last one counts. Returns the function that calls it off.
 */
export function takeFocus(view: View | null | undefined): () => void {
  clearTimeout(coming);
  const timer = setTimeout(() => {
    if (view) AccessibilityInfo.sendAccessibilityEvent(view, "focus");
  }, arrival);
  coming = timer;
  return () => clearTimeout(timer);
}

const styles = StyleSheet.create({ page: { flex: 1 } });
