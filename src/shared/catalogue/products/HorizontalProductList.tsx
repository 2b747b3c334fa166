import { Image, StyleSheet } from "react-native";
import { Press } from "@/widgets/Press";
import { FlatList } from "@/widgets/scrolling";
import type { StyleProp, ViewStyle } from "react-native";
import type { Product } from "@/data/catalogue";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import imageAssets from "@/widgets/imageAssets";
import { Text } from "@/widgets/Text";
import { Colors, type as textType } from "@/widgets/theme";
import type { ProductCellProps } from "./cellProps";
import { CDCell } from "./MediaCells";
import {
  LargeProductCell,
  PurchasedSmallProductCell,
  SmallProductCell,
} from "./PictureCells";
import { getDimension, ProductDisplayType } from "./productSizes";
import type { DisplayType } from "./productSizes";

type RowType = Exclude<DisplayType, "video">;

const cells = {
  [ProductDisplayType.cd]: CDCell,
  [ProductDisplayType.large]: LargeProductCell,
  [ProductDisplayType.small]: SmallProductCell,
  [ProductDisplayType.smallPurchased]: PurchasedSmallProductCell,
};

type Props = {
  displayType: RowType;
  products?: Product[];
  /** The row ends with a button that leads to the rest. */
  moreToShow?: boolean;
  onShowMore?: () => void;
  /** Numbers the cells. */
  showItemIndex?: boolean;
  themeColor?: string;
} & Pick<ProductCellProps, "onProductPress" | "onProductPressOverride">;

/** A row of products that scrolls sideways. */
export default function HorizontalProductList({
  displayType,
  products,
  moreToShow,
  onShowMore,
  showItemIndex,
  themeColor,
  ...press
}: Props) {
  const width = useRoomAcross();
  if (!products) return null;
  const { marginRight, ...size } = getDimension(displayType, width);
  const ProductCell = cells[displayType];

  return (
    <FlatList
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      // In points: the browser takes a share of the row's whole length, not of its window.
      contentContainerStyle={{ paddingHorizontal: width * 0.04 }}
      data={products}
      keyExtractor={({ id }) => id}
      initialNumToRender={3}
      renderItem={({ item, index }) => (
        <ProductCell
          {...press}
          product={item}
          themeColor={themeColor}
          showItemIndex={showItemIndex ? `${index + 1}.` : null}
          style={[
            size,
            {
              marginTop: showItemIndex ? 0 : 5,
              marginRight: index < products.length - 1 ? marginRight : 0,
            },
          ]}
        />
      )}
      ListFooterComponent={
        moreToShow ? (
          <ShowMoreFooter onShowMore={onShowMore} style={size} themeColor={themeColor} />
        ) : null
      }
    />
  );
}

type FooterProps = {
  onShowMore?: () => void;
  style?: StyleProp<ViewStyle>;
  themeColor?: string;
};

function ShowMoreFooter({
  onShowMore,
  style,
  themeColor = Colors.themeColor,
}: FooterProps) {
  const { translations } = useTranslate();

  return (
    <Press style={[styles.footer, style]} onPress={onShowMore}>
      <Image
        source={imageAssets.screen.homePage.sliderShowMore}
        tintColor={themeColor}
        style={styles.footerIcon}
      />
      <Text style={[textType.fs16B, { color: themeColor }]}>
        {translations["Homepage.Component.SeeMore"]}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: "center", justifyContent: "center", gap: 15 },
  footerIcon: { width: 30, height: 30 },
});
