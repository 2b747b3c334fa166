import type { ReactElement } from "react";
import { StyleSheet } from "react-native";
import type { Answer } from "@/kit/useLoaded";
import type { OwnItem } from "@/data/ownBooks/tables";
import { layoutScale } from "@/shared/list/layoutScale";
import { Icon } from "@/widgets/Icon";
import { Press } from "@/widgets/Press";
import { ReadFailed } from "@/widgets/ReadFailed";
import { FlatList } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { colors, constant, type } from "@/widgets/theme";
import type { OpenBook } from "../openBookSlice";
import { SlideIn } from "./SlideIn";

type Props<Item> = {
  of: Answer<OpenBook<Item>>;
  capacity: number;
  addTitle: string;
  onAdd: () => void;
  renderItem: (item: Item) => ReactElement;
};

/** What a book or a card holds, and the way to one more while there is room. */
export function ItemList<Item extends OwnItem>({
  of: open,
  capacity,
  addTitle,
  onAdd,
  renderItem,
}: Props<Item>) {
  const items = open.data?.items ?? [];

  return (
    <FlatList
      style={styles.list}
      contentContainerStyle={styles.content}
      data={items}
      keyExtractor={({ id }) => id}
      initialNumToRender={20}
      renderItem={({ item, index }) => (
        <SlideIn place={index}>{renderItem(item)}</SlideIn>
      )}
      ListEmptyComponent={<ReadFailed of={open} />}
      ListFooterComponent={
        open.data && items.length < capacity ? (
          <SlideIn place={items.length}>
            <Press style={styles.add} onPress={onAdd}>
              <Icon name="plus" size={26} color={colors.gray01} />
              <Text style={styles.addTitle}>{addTitle}</Text>
            </Press>
          </SlideIn>
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: {
    gap: 9,
    paddingTop: 12,
    paddingHorizontal: 19 * layoutScale,
    paddingBottom: 250,
  },
  add: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 64,
    borderRadius: 4,
    backgroundColor: constant.WHITE,
  },
  addTitle: { ...type.fs18, color: colors.gray01 },
});
