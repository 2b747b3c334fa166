import { StyleSheet, View } from "react-native";
import type { ReactNode } from "react";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";
import { ProductDestination } from "../press/destinations";
import { NeomorphButton } from "../press/NeomorphButton";
import type { ProductCellProps } from "./cellProps";
import { MyFavoriteHeart } from "./Heart";
import { ImageDefaultBackground } from "./ImageDefaultBackground";
import { itemHeightForWidth, ProductDisplayType, SPEC } from "./productSizes";

export const LargeProductCell = (props: ProductCellProps) => (
  <PictureCell {...props} type={ProductDisplayType.large} note={props.product.note}>
    <Text numberOfLines={1} style={[styles.name, styles.largeName]}>
      {props.product.name}
    </Text>
  </PictureCell>
);

export const SmallProductCell = (props: ProductCellProps) => (
  <PictureCell {...props} type={ProductDisplayType.small}>
    <Text numberOfLines={1} style={styles.name}>
      {props.product.name}
    </Text>
    <Text numberOfLines={1} style={styles.smallNote}>
      {props.product.note}
    </Text>
  </PictureCell>
);

/** In the learner's library. */
export const PurchasedSmallProductCell = (props: ProductCellProps) => (
  <PictureCell {...props} type={ProductDisplayType.smallPurchased}>
    <Text numberOfLines={1} style={[styles.name, styles.purchasedName]}>
      {props.product.name}
    </Text>
  </PictureCell>
);

type Props = ProductCellProps & {
  type: "product-large-cell" | "product-small-cell" | "product-small-purchased-cell";
  /** Stands on the picture. */
  note?: string;
  children: ReactNode;
};

function PictureCell({ product, type, note, children, ...cell }: Props) {
  const { themeColor = Colors.themeColor, showItemIndex } = cell;
  // The height that a row gives is the card's. The number above the card needs room as well.
  const style = { ...StyleSheet.flatten(cell.style), height: undefined };
  const { padding } = SPEC[type];
  const width = Number(style.width ?? SPEC[type].width);
  const pictureHeight = width - 2 * padding;
  const destination = product.destination || ProductDestination.wordBook;

  return (
    <View style={style}>
      {showItemIndex ? (
        <Text style={[styles.index, { color: themeColor }]}>{showItemIndex}</Text>
      ) : null}
      <View>
        <NeomorphButton
          accessibilityLabel={product.name ?? product.id}
          style={{ width, height: itemHeightForWidth(width, type), padding }}
          product={product}
          destination={destination}
          paramsData={product.paramsData || product.id}
          onPress={cell.onProductPress}
          onPressOverride={cell.onProductPressOverride}
          onLongPress={cell.onProductLongPress}
        >
          <ImageDefaultBackground
            uri={product.imageUrl}
            resizeMode="cover"
            style={[styles.picture, { height: pictureHeight }]}
          >
            {note ? <Text style={styles.note}>{note}</Text> : null}
          </ImageDefaultBackground>
          <View style={styles.description}>{children}</View>
        </NeomorphButton>
        <MyFavoriteHeart
          code={product.id}
          type={
            destination === "exam" || destination === "conversation"
              ? destination
              : "word"
          }
          style={[
            styles.heart,
            { top: padding + pictureHeight - 28, right: padding + 4 },
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  index: { fontSize: 12, height: 16, lineHeight: 16 },
  picture: { borderTopLeftRadius: 3.5, borderTopRightRadius: 3.5 },
  note: { position: "absolute", left: 10, bottom: 10, fontSize: 10, color: "white" },
  heart: { position: "absolute" },
  description: { flex: 1, paddingTop: 5.5, justifyContent: "space-between" },
  name: { fontSize: 12, fontWeight: "200", color: Colors.darkText },
  purchasedName: { lineHeight: 14 },
  largeName: { fontSize: 16 },
  smallNote: { fontSize: 8, color: "#aaa" },
});
