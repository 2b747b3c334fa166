import { useState } from "react";
import { StyleSheet } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { ImageViewer } from "@/widgets/pictures/ImageViewer";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Press } from "@/widgets/Press";

type Props = {
  uri: string;
  /** Its frame takes the picture's own form once that is known. */
  isMeasured?: boolean;
  /** The frame's own look, in place of the usual one. */
  style?: StyleProp<ViewStyle>;
};

/** The picture of a question. A press shows it over the whole screen. */
export function QuestionPicture({ uri, isMeasured = false, style }: Props) {
  const { translations } = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  const [aspectRatio, setAspectRatio] = useState(959 / 614);

  return (
    <>
      <Press
        accessibilityLabel={translations["Common.Picture.Enlarge"]}
        style={style ?? [styles.frame, { aspectRatio }]}
        onPress={() => setIsOpen(true)}
      >
        <RemoteImage
          uri={uri}
          style={styles.picture}
          onLoad={(width, height) => isMeasured && setAspectRatio(width / height)}
        />
      </Press>
      <ImageViewer isOpen={isOpen} images={[uri]} onClose={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: "center", width: "90%" },
  picture: { width: "100%", height: "100%" },
});
