import { createContext, use, useEffect } from "react";
import type { ReactNode, Ref } from "react";
import { FlatList as PlainFlatList, ScrollView as PlainScrollView } from "react-native";
import type { FlatListProps, ScrollViewProps } from "react-native";

export type ScrollView = PlainScrollView;
export type FlatList<Item> = PlainFlatList<Item>;

/** Hears how far the page below it is scrolled, and how much of it doesn't fit on the screen. */
export const ScrollWatch = createContext<
  ((scrolled: number, hidden: number) => void) | null
>(null);

// Android would stretch a list that is pulled past its end.

export const ScrollView = (props: ScrollViewProps & { ref?: Ref<PlainScrollView> }) => (
  <Unwatched>
    <PlainScrollView overScrollMode="never" {...props} {...useWatched(props)} />
  </Unwatched>
);

export const FlatList = <Item,>(
  props: FlatListProps<Item> & { ref?: Ref<PlainFlatList<Item>> },
) => (
  <Unwatched>
    <PlainFlatList
      overScrollMode="never"
      {...props}
      {...useWatched(props)}
      contentContainerStyle={[!props.horizontal && filling, props.contentContainerStyle]}
    />
  </Unwatched>
);

/** What stands in the place of the entries has all the room that they would have. */
const filling = { flexGrow: 1 };

/** What scrolls inside a page isn't the page. */
const Unwatched = ({ children }: { children: ReactNode }) => (
  <ScrollWatch value={null}>{children}</ScrollWatch>
);

function useWatched({ horizontal, onScroll }: ScrollViewProps): ScrollViewProps | null {
  const watch = use(ScrollWatch);
  const tell = horizontal ? null : watch;

  // A new page begins at its top.
  useEffect(() => tell?.(0, 0), [tell]);

  if (!tell) return null;
  return {
    scrollEventThrottle: 16,
    onScroll: (event) => {
      const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
      tell(contentOffset.y, contentSize.height - layoutMeasurement.height);
      onScroll?.(event);
    },
  };
}
