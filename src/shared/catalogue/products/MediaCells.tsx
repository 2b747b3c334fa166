import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";
import { numAddComma } from "@/data/textTools";
import { useTranslate } from "@/i18n/LocalizationProvider";
import type { FavoriteType } from "../../hearts/Favorite";
import { useFavorite } from "../../hearts/useFavorite";
import imageAssets from "@/widgets/imageAssets";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";
import { ProductDestination } from "../press/destinations";
import { NeomorphButton } from "../press/NeomorphButton";
import { OpenUrlTouchableWithoutFeedback } from "../press/OpenUrlTouchable";
import type { ProductPress } from "../press/useProductPress";
import type { ProductCellProps } from "./cellProps";
import { Heart } from "./Heart";
import { ImageDefaultBackground } from "./ImageDefaultBackground";
import { ProductDisplayType, SPEC, stillRatio } from "./productSizes";

/** A circle, for pictures and buttons. */
export const getRoundStyle = (diameter: number) => ({
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
});

/** An album of book audio. */
export function CDCell({ product, style, ...cell }: ProductCellProps) {
  const disc = widthOf(style, SPEC[ProductDisplayType.cd].width) - 13;
  const press = {
    destination: product.destination || ProductDestination.kivBook,
    paramsData: product.paramsData || product.id,
    onPress: cell.onProductPress,
    onPressOverride: cell.onProductPressOverride,
  };

  return (
    <MediaCell
      {...cell}
      code={product.id}
      favoriteType="voice"
      title={product.name}
      note={product.note}
      downloadCount={product.downloadCount}
      style={style}
      press={press}
    >
      <NeomorphButton
        {...press}
        accessibilityLabel={product.name ?? product.id}
        style={[getRoundStyle(disc), styles.disc]}
        onLongPress={cell.onProductLongPress}
      >
        <ImageDefaultBackground
          uri={product.imageUrl}
          resizeMode="cover"
          style={getRoundStyle(disc - 4)}
        />
      </NeomorphButton>
    </MediaCell>
  );
}

/** A video on a shelf. What a press does is the list's business alone. */
export function VideoProductCell({ product, style, ...cell }: ProductCellProps) {
  const width = widthOf(style, SPEC[ProductDisplayType.video].width) - 13;
  const size = { width, height: width / stillRatio };
  const press = {
    onPress: cell.onProductPress,
    onPressOverride: cell.onProductPressOverride,
  };

  return (
    <MediaCell
      {...cell}
      code={product.id}
      favoriteType="video"
      title={product.video_text}
      note={product.note}
      downloadCount={product.downloadCount}
      style={style}
      press={press}
    >
      <NeomorphButton
        {...press}
        accessibilityLabel={product.video_text ?? product.id}
        style={[size, styles.still, { marginTop: cell.showItemIndex ? 20 : 5 }]}
        onLongPress={cell.onProductLongPress}
      >
        <ImageDefaultBackground
          uri={product.video_cover_image}
          resizeMode="contain"
          style={styles.stillPicture}
        />
      </NeomorphButton>
    </MediaCell>
  );
}

const widthOf = (style: ProductCellProps["style"], fallback: number): number =>
  Number(StyleSheet.flatten(style)?.width ?? fallback);

type Props = Pick<
  ProductCellProps,
  "style" | "showItemIndex" | "themeColor" | "countColor" | "onProductLongPress"
> & {
  code: string;
  favoriteType: FavoriteType;
  title?: string;
  /** Tells the count in words of its own. */
  note?: string;
  downloadCount?: number | null;
  press: ProductPress;
  children: ReactNode;
};

/** The frame of what can be heard or seen: the picture, how often it was fetched, and its name. */
function MediaCell({
  style,
  showItemIndex,
  themeColor = Colors.themeColor,
  countColor,
  code,
  favoriteType,
  title,
  note,
  downloadCount,
  press,
  onProductLongPress,
  children,
}: Props) {
  return (
    <View style={[style, styles.cell]}>
      {/* The picture is the button; this catches fingers that miss it. */}
      <OpenUrlTouchableWithoutFeedback
        {...press}
        aria-hidden
        style={StyleSheet.absoluteFill}
        onLongPress={onProductLongPress}
      />
      <View style={styles.picture}>{children}</View>
      {showItemIndex ? (
        <Text style={[styles.index, { color: themeColor }]}>{showItemIndex}</Text>
      ) : null}
      <View style={styles.row}>
        <DownloadCount note={note} count={downloadCount} color={countColor} />
        <HeartButton code={code} type={favoriteType} />
      </View>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

type CountProps = { note?: string; count?: number | null; color?: string };

function DownloadCount({ note, count, color = Colors.themeColor }: CountProps) {
  const { translations } = useTranslate();

  return (
    <View style={styles.count}>
      <Image
        source={imageAssets.screen.homePage.download}
        tintColor={color}
        resizeMode="contain"
        style={styles.countIcon}
      />
      <Text numberOfLines={1} style={[styles.countText, { color }]}>
        {note ?? `${numAddComma(count ?? 0)}${translations["Common.Book.Times"]}`}
      </Text>
    </View>
  );
}

function HeartButton({ code, type }: { code: string; type: FavoriteType }) {
  const { translations } = useTranslate();
  const { isFavorite, toggleFavorite } = useFavorite({ code, type });

  return (
    <NeomorphButton
      accessibilityRole="checkbox"
      accessibilityLabel={translations["Components.Favorite.EnterBtn"]}
      aria-checked={isFavorite}
      hitSlop={10}
      style={[getRoundStyle(22.3), styles.heart]}
      onPress={toggleFavorite}
    >
      <Heart filled={isFavorite} borderType="red" style={styles.heartPicture} />
    </NeomorphButton>
  );
}

const styles = StyleSheet.create({
  cell: { paddingHorizontal: 6.5, pointerEvents: "box-none" },
  picture: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "flex-end",
    pointerEvents: "box-none",
  },
  disc: { alignItems: "center", justifyContent: "center", marginVertical: 0, top: 5 },
  still: { marginBottom: 10, borderRadius: 10 },
  stillPicture: { flex: 1, borderRadius: 9 },
  index: { position: "absolute", top: 2, left: 0, fontSize: 12 },
  row: {
    flexDirection: "row",
    alignItems: "flex-end",
    justifyContent: "flex-end",
    gap: 4,
    pointerEvents: "box-none",
  },
  count: { alignItems: "center", pointerEvents: "none" },
  countIcon: { width: 13, height: 11.5 },
  countText: { fontSize: 7, fontWeight: "600" },
  heart: { alignItems: "center", justifyContent: "center", marginVertical: 0 },
  heartPicture: { width: 13, height: 13 },
  title: {
    marginTop: 4,
    textAlign: "center",
    fontSize: 12,
    lineHeight: 16,
    color: Colors.darkText,
    pointerEvents: "none",
  },
});
