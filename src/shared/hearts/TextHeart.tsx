import { Image, StyleSheet } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import filledHeart from "@/assets/screen/Common/kiv_icon_like.png";
import emptyHeart from "@/assets/screen/Common/kiv_icon_like_outline.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Press } from "@/widgets/Press";

type Props = {
  /** The word or sentence, without its marks. */
  name: string;
  isLiked: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

/** The heart of a word or a sentence in a list. */
export function TextHeart({ name, isLiked, style, onPress }: Props) {
  const { translations } = useTranslate();

  return (
    <Press
      accessibilityRole="checkbox"
      accessibilityLabel={`${translations["Components.Favorite.EnterBtn"]} ${name}`}
      aria-checked={isLiked}
      style={[styles.heart, style]}
      onPress={onPress}
    >
      <Image source={isLiked ? filledHeart : emptyHeart} />
    </Press>
  );
}

const styles = StyleSheet.create({
  heart: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
});
