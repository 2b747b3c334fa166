import { Image, StyleSheet } from "react-native";
import type { ImageSourcePropType } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { SurfaceButton } from "@/widgets/buttons/SurfaceButton";

type Props = { imageSource: ImageSourcePropType; onPress: () => void };

export function ProfilePhotoButton({ imageSource, onPress }: Props) {
  const { translations } = useTranslate();

  return (
    <SurfaceButton
      accessibilityLabel={translations["Member.Custom.SelectImage"]}
      style={styles.button}
      onPress={onPress}
    >
      <Image source={imageSource} style={styles.photo} resizeMode="cover" />
    </SurfaceButton>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 66,
    height: 66,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 33,
  },
  photo: { width: 60, height: 60, borderRadius: 30 },
});
