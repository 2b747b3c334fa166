import { useRef } from "react";
import type { LayoutChangeEvent } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import type { FlatList } from "@/widgets/scrolling";

/** Assumed for a row that was never drawn. */
const usualHeight = 160;
/** Milliseconds in which the rows around a far one are drawn. */
const drawingTime = 500;

/**
 * Brings a row to the middle of a list whose rows differ in height. Where a far row stands is a
 * guess until those around it are drawn: then it is centred again. `top` is the height of what
 * stands above the list's first row.
 */
export function useCentredRow<Item>(top: number) {
  const list = useRef<FlatList<Item>>(null);
  const heights = useRef<number[]>([]);
  const wanted = useRef({ index: 0, until: 0 });
  const isStill = useReducedMotion();

  const heightOf = (index: number) => heights.current[index] ?? usualHeight;
  const centre = (animated: boolean) => {
    const { index } = wanted.current;
    // A list that has just opened doesn't know its height yet, and would hide what stands on top.
    if (index === 0) list.current?.scrollToOffset({ offset: 0, animated });
    else list.current?.scrollToIndex({ index, viewPosition: 0.5, animated });
  };

  return {
    list,
    showRow: (index: number) => {
      const isNear = Math.abs(index - wanted.current.index) < 5;
      wanted.current = { index, until: isNear ? 0 : performance.now() + drawingTime };
      centre(isNear && !isStill);
    },
    measure: (index: number, { nativeEvent }: LayoutChangeEvent) => {
      const { height } = nativeEvent.layout;
      if (heights.current[index] === height) return;
      heights.current[index] = height;
      if (performance.now() < wanted.current.until) centre(false);
    },
    getItemLayout: (_items: unknown, index: number) => {
      let offset = top;
      for (let above = 0; above < index; above += 1) offset += heightOf(above);
      return { index, offset, length: heightOf(index) };
    },
  };
}
