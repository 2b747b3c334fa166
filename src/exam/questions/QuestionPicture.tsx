import { useState } from "react";
import { StyleSheet } from "react-native";
import { ImageViewer } from "@/widgets/pictures/ImageViewer";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Press } from "@/widgets/Press";

/** The picture of a question. A press shows it over the whole screen. */
export function QuestionPicture({ uri }: { uri: string }) {
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <Press
        accessibilityRole="imagebutton"
        style={styles.frame}
        onPress={() => setIsOpen(true)}
      >
        <RemoteImage uri={uri} style={styles.picture} />
      </Press>
      <ImageViewer isOpen={isOpen} images={[uri]} onClose={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: "center", width: "90%", aspectRatio: 959 / 614 },
  picture: { width: "100%", height: "100%" },
});
