import { useEffect, useRef } from "react";
import type { FlatList } from "@/widgets/scrolling";

type Failure = { index: number; averageItemLength: number };

/**
 * Brings a row to the middle of a list whose rows have heights of their own. One that was never
 * drawn is looked for where it should be about, and centred once it is there.
 */
export function useCentredRow<Item>() {
  const list = useRef<FlatList<Item>>(null);
  const last = useRef(0);
  const search = useRef<ReturnType<typeof setTimeout>>(undefined);

  const centre = (index: number, animated: boolean) =>
    list.current?.scrollToIndex({ index, viewPosition: 0.5, animated });

  const showRow = (index: number) => {
    clearTimeout(search.current);
    const isNear = Math.abs(index - last.current) < 5;
    last.current = index;
    centre(index, isNear);
  };
  const onScrollToIndexFailed = ({ index, averageItemLength }: Failure) => {
    list.current?.scrollToOffset({ offset: averageItemLength * index, animated: false });
    search.current = setTimeout(() => centre(index, false), 50);
  };
  useEffect(() => () => clearTimeout(search.current), []);

  return { list, showRow, onScrollToIndexFailed };
}
