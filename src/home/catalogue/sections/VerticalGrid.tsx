import { useState } from "react";
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";

type Props<Item> = {
  items: Item[];
  numberOfColumns?: number;
  horizontalSpacing?: number;
  verticalSpacing?: number;
  /** Gets the width of a column, which is 0 until the grid has measured itself. */
  renderItem: (cell: { item: Item; itemIndex: number; width: number }) => ReactElement;
  style?: StyleProp<ViewStyle>;
};

/** A few items in columns of equal width. For many, use a list. */
export function VerticalGrid<Item>({
  items,
  numberOfColumns = 1,
  horizontalSpacing = 0,
  verticalSpacing = 0,
  renderItem,
  style,
}: Props<Item>) {
  const [gridWidth, setGridWidth] = useState(0);
  const gaps = (numberOfColumns - 1) * horizontalSpacing;
  const width = Math.max(0, gridWidth - gaps) / numberOfColumns;

  return (
    <View
      style={[
        styles.grid,
        { columnGap: horizontalSpacing, rowGap: verticalSpacing },
        style,
      ]}
      onLayout={({ nativeEvent }) => setGridWidth(Math.floor(nativeEvent.layout.width))}
    >
      {items.map((item, itemIndex) => (
        <View key={itemIndex} style={[styles.item, { width }]}>
          {renderItem({ item, itemIndex, width })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap" },
  item: { alignItems: "center" },
});
