import { Image, StyleSheet, View } from "react-native";
import type { ImageSourcePropType } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { SurfaceButton } from "@/widgets/buttons/SurfaceButton";
import { Icon } from "@/widgets/Icon";
import { Colors, constant } from "@/widgets/theme";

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
      <View style={styles.badge}>
        <Icon name="camera" size={14} color={Colors.themeColor} />
      </View>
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
  /** Says that the picture can be changed. */
  badge: {
    position: "absolute",
    right: -4,
    bottom: -2,
    padding: 4,
    borderRadius: 11,
    backgroundColor: constant.WHITE,
  },
  photo: { width: 60, height: 60, borderRadius: 30 },
});
