import filledHeart from "@/assets/screen/Common/kiv_icon_like.png";
import emptyHeart from "@/assets/screen/Common/kiv_icon_like_outline.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { NeumorphismImageButton } from "@/widgets/buttons/NeumorphismImageButton";
import { useFavorite } from "./useFavorite";
import type { FavoriteMark } from "./useFavorite";

/** The heart of a book. */
export function ItemsIsLike(mark: FavoriteMark) {
  const { translations } = useTranslate();
  const { isFavorite, toggleFavorite } = useFavorite(mark);

  return (
    <NeumorphismImageButton
      accessibilityRole="checkbox"
      accessibilityLabel={translations["Components.Favorite.EnterBtn"]}
      aria-checked={isFavorite}
      hitSlop={8}
      imgSource={isFavorite ? filledHeart : emptyHeart}
      neomorphStyle={{
        borderRadius: 20,
        shadowOffset: { width: 3, height: 3 },
        shadowOpacity: 0.65,
        shadowRadius: 3,
      }}
      onPress={toggleFavorite}
    />
  );
}
