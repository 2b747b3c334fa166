import { FlatList as PlainFlatList, ScrollView as PlainScrollView } from "react-native";
import type { FlatListProps, ScrollViewProps } from "react-native";
import type { Ref } from "react";

// Android would stretch a list that is pulled past its end.

export type ScrollView = PlainScrollView;
export type FlatList<Item> = PlainFlatList<Item>;

export const ScrollView = (props: ScrollViewProps & { ref?: Ref<PlainScrollView> }) => (
  <PlainScrollView overScrollMode="never" {...props} />
);

export const FlatList = <Item,>(
  props: FlatListProps<Item> & { ref?: Ref<PlainFlatList<Item>> },
) => <PlainFlatList overScrollMode="never" {...props} />;
