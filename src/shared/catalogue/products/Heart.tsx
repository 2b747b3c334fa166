import { Image } from "react-native";
import type { ImageStyle, StyleProp, ViewStyle } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import type { FavoriteType } from "../../hearts/Favorite";
import { useFavorite } from "../../hearts/useFavorite";
import imageAssets from "@/widgets/imageAssets";
import { Press } from "@/widgets/Press";

type HeartProps = {
  filled: boolean;
  borderType: "white" | "red";
  style?: StyleProp<ImageStyle>;
};

export function Heart({ filled, borderType, style }: HeartProps) {
  const picture = imageAssets.common.heart[filled ? "filled" : "unfilled"];
  const source = borderType === "white" ? picture.whiteBorder : picture.redBorder;
  return <Image source={source} style={style} resizeMode="contain" />;
}

type Props = { code: string; type: FavoriteType; style?: StyleProp<ViewStyle> };

/** The heart on a book's cover: shows whether the book is marked, and changes that. */
export function MyFavoriteHeart({ code, type, style }: Props) {
  const { translations } = useTranslate();
  const { isFavorite, toggleFavorite } = useFavorite({ code, type });

  return (
    <Press
      accessibilityRole="checkbox"
      accessibilityLabel={translations["Components.Favorite.EnterBtn"]}
      aria-checked={isFavorite}
      hitSlop={{ top: 9, bottom: 9, left: 7, right: 7 }}
      style={[{ padding: 5 }, style]}
      onPress={toggleFavorite}
    >
      <Heart
        filled={isFavorite}
        borderType="white"
        style={{ width: 20, height: 16.28 }}
      />
    </Press>
  );
}
