import { StyleSheet, View } from "react-native";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Surface } from "@/widgets/Surface";
import type { FoundBook } from "./findBooks";

type Props = { type: FoundBook["type"]; url: string | null; size: number };

/** The disc of a recording, the still of a video, the cover of any other book. */
export function BookPicture({ type, url, size }: Props) {
  const face = {
    voice: { width: size, height: size, borderRadius: size / 2 },
    video: { width: size, height: Math.round(size * 0.715), borderRadius: 5 },
    word: { width: size - 8, height: size - 8, borderRadius: size / 10 },
  }[type === "exam" ? "word" : type];

  return (
    <View style={[styles.slot, { width: size }]}>
      <Surface style={[styles.frame, face]}>
        <RemoteImage
          uri={url}
          resizeMode="cover"
          style={[styles.picture, { borderRadius: face.borderRadius - 2 }]}
        />
      </Surface>
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { alignItems: "center" },
  frame: {
    padding: 2,
    shadowOffset: { width: 3, height: 3 },
    shadowOpacity: 0.65,
    shadowRadius: 5,
  },
  picture: { flex: 1 },
});
