import { StyleSheet, View } from "react-native";
import type { Product } from "@/data/catalogue";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { Press } from "@/widgets/Press";
import { FlatList } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, colors, constant, type } from "@/widgets/theme";
import { MediaProductCell } from "./MediaProductCell";

type Props = ShelfProps & {
  title: string;
  /** Opens the whole list. An empty shelf has none. */
  onShowAll: () => void;
};

/** A part of what the learner has on the phone: its name, the way to the whole list, and a shelf. */
export function CloudPanel({ title, onShowAll, ...shelf }: Props) {
  const { translations } = useTranslate();

  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {shelf.data.length > 0 && (
          <Press
            accessibilityLabel={`${translations["KIV.MyCloud.CheckAll"]} ${title}`}
            hitSlop={12}
            onPress={onShowAll}
          >
            <Text style={styles.link}>{translations["KIV.MyCloud.CheckAll"]} &gt;</Text>
          </Press>
        )}
      </View>
      <ItemsViewHorizontal {...shelf} />
    </View>
  );
}

type ShelfProps = {
  data: Product[];
  /** Stands in the place of an empty shelf. */
  nullOnlyText: string;
  countColor?: string;
  onPress: (product: Product) => void;
  onLongPress?: (product: Product) => void;
};

function ItemsViewHorizontal({
  data,
  nullOnlyText,
  countColor,
  onPress,
  onLongPress,
}: ShelfProps) {
  const width = useRoomAcross() * 0.45 - 12;
  if (data.length === 0) return <Text style={styles.empty}>{nullOnlyText}</Text>;

  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      initialNumToRender={3}
      contentContainerStyle={styles.shelf}
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <MediaProductCell
          product={item}
          countColor={countColor}
          style={{ width }}
          onProductPressOverride={() => onPress(item)}
          onProductLongPress={onLongPress && (() => onLongPress(item))}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  panel: {
    alignSelf: "center",
    width: "90%",
    marginTop: 12,
    borderWidth: 1,
    borderColor: constant.WHITE,
    borderRadius: 5,
  },
  head: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 44,
    paddingHorizontal: 12,
  },
  title: { ...type.fs16B, flexShrink: 1, color: Colors.darkText },
  link: { ...type.fs14, color: colors.gray01 },
  shelf: { gap: 6, paddingHorizontal: 6, paddingBottom: 12 },
  empty: {
    marginVertical: 75,
    paddingHorizontal: 16,
    textAlign: "center",
    fontSize: 17,
    lineHeight: 24,
    color: constant.LAYER_THREE_GRAY,
  },
});
