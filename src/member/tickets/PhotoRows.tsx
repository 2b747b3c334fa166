/*
 * Shows each chosen photo beside a button that removes it, and a button to pick one more while
 * there is room. The list belongs to the parent: each change hands a new array to `setPhotos`.
 */
import { Image, StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { log } from "@/platform/log";
import { pickPhoto } from "@/platform/photos";
import type { Photo } from "@/platform/photos";
import { Text } from "@/widgets/Text";
import { colors, space, type } from "@/widgets/theme";
import { SmallButton } from "./SmallButton";

/** A message takes no more. */
export const mostPhotos = 3;

type Props = { photos: Photo[]; setPhotos: (photos: Photo[]) => void };

/** The photos of a message that is being written. */
export function PhotoRows({ photos, setPhotos }: Props) {
  const { translations } = useTranslate();
  const alert = useAlert();

  const add = async () => {
    try {
      const photo = await pickPhoto();
      // When the picker gives no photo, the list stays as it is and no alert appears; only an
      // error leads to one.
      if (photo) setPhotos([...photos, photo]);
    } catch (error) {
      log.warn("pickPhoto", error);
      alert({ title: translations["Alert.ContentCustom.FailUpload"], content: "" });
    }
  };

  // Photos are told apart by place, so of two equal ones just the pressed one goes: removing place
  // 1 of three keeps 0 and 2. At three photos the row for picking disappears, and it returns after
  // a removal.
  return (
    <View style={styles.rows}>
      {photos.map((photo, place) => (
        <View key={place} style={styles.row}>
          <SmallButton
            text={translations["Member.Custom.CleanImg"]}
            onPress={() => setPhotos(photos.filter((_, other) => other !== place))}
          />
          <Image
            accessibilityLabel={photo.fileName}
            source={{ uri: photo.uri }}
            style={styles.photo}
          />
        </View>
      ))}
      {photos.length < mostPhotos && (
        <View style={styles.row}>
          <SmallButton
            text={translations["Member.Custom.SelectImg"]}
            onPress={() => void add()}
          />
          {photos.length === 0 && (
            <Text style={styles.none}>{translations["Member.Custom.NoSelect"]}</Text>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: space.md },
  row: { flexDirection: "row", alignItems: "center", gap: space.md },
  photo: { width: 150, height: 150, borderRadius: 8 },
  none: { ...type.fs14, flexShrink: 1, color: colors.gray01 },
});
