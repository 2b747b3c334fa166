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
  const rowCount = Math.ceil(items.length / numberOfColumns);

  return (
    <View
      style={[{ gap: verticalSpacing }, style]}
      onLayout={({ nativeEvent }) => setGridWidth(nativeEvent.layout.width)}
    >
      {Array.from({ length: rowCount }, (_, row) => {
        const start = row * numberOfColumns;
        return (
          <View key={row} style={[styles.row, { gap: horizontalSpacing }]}>
            {items.slice(start, start + numberOfColumns).map((item, column) => (
              <View key={column} style={[styles.item, { width }]}>
                {renderItem({ item, itemIndex: start + column, width })}
              </View>
            ))}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  item: { alignItems: "center" },
});
