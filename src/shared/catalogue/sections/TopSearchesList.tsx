import { Image, StyleSheet, View } from "react-native";
import type { TopSearchItem } from "@/data/catalogue";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { formatText } from "@/i18n/translations";
import imageAssets from "@/widgets/imageAssets";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Text } from "@/widgets/Text";
import { Colors, PageDimensions } from "@/widgets/theme";
import { NeomorphButton, StandardNeomorph } from "../press/NeomorphButton";
import { CategoryHeader } from "./CategoryHeader";
import { VerticalGrid } from "./VerticalGrid";

type Props = {
  contents?: TopSearchItem[];
  /** Gets the tag's id. */
  onPress: (id: string) => void;
  themeColor?: string;
};

/** The tags that learners look for most. */
export function TopSearchesList({ contents, onPress, themeColor }: Props) {
  const { translations } = useTranslate();
  if (!contents?.length) return null;

  return (
    <View style={styles.section}>
      <CategoryHeader
        title={translations["Homepage.TopSearches.Title"]}
        themeColor={themeColor}
      />
      <VerticalGrid
        items={contents}
        numberOfColumns={2}
        horizontalSpacing={10}
        verticalSpacing={3}
        style={styles.grid}
        renderItem={({ item, width }) => (
          <TopSearchCell
            product={item}
            width={width}
            themeColor={themeColor}
            onPress={() => onPress(item.id)}
          />
        )}
      />
    </View>
  );
}

type CellProps = {
  product: TopSearchItem;
  width: number;
  themeColor?: string;
  onPress: () => void;
};

function TopSearchCell({
  product,
  width,
  themeColor = Colors.themeColor,
  onPress,
}: CellProps) {
  const { translations } = useTranslate();
  if (width === 0) return null;
  const height = width / 2;
  const scale = height / 82;
  const picture = height - 16;

  return (
    <NeomorphButton
      accessibilityLabel={product.name}
      style={[{ width, height }, styles.cell]}
      onPress={onPress}
    >
      <RemoteImage
        uri={product.imageUrl}
        resizeMode="stretch"
        style={{ width: picture, height: picture, borderRadius: 3 }}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.name, { fontSize: 13 * scale }]}>
          {product.name}
        </Text>
        <Text numberOfLines={1} style={[styles.count, { fontSize: 9 * scale }]}>
          {formatText(translations["Homepage.Component.ProductCount"], product.count)}
        </Text>
      </View>
      <StandardNeomorph style={styles.badge}>
        <Image
          source={imageAssets.screen.homePage.searchArrowRight}
          tintColor={themeColor}
          style={styles.arrow}
        />
      </StandardNeomorph>
    </NeomorphButton>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 20 },
  grid: { marginHorizontal: PageDimensions.horizontalMargin, marginTop: 5 },
  cell: { flexDirection: "row", alignItems: "center", gap: 8, padding: 7 },
  texts: { flex: 1, height: "100%" },
  name: { flex: 3, textAlignVertical: "center", color: Colors.darkText },
  count: { flex: 2, color: "#909090" },
  badge: {
    position: "absolute",
    right: 6,
    bottom: 6,
    alignItems: "center",
    justifyContent: "center",
    width: 20,
    height: 20,
    marginVertical: 0,
    borderRadius: 10,
  },
  arrow: { width: 10, height: 10 },
});
