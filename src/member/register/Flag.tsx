import { Image, StyleSheet, View } from "react-native";
import flags from "@/assets/screen/Landing/flags.png";
import { flagPlace } from "./countries";

type Props = { country: string };

/** One of the flags that all stand in one picture. */
export function Flag({ country }: Props) {
  const place = flagPlace(country);
  const left = -(place % flagsPerRow) * width;
  const top = -Math.floor(place / flagsPerRow) * height;

  return (
    <View style={styles.window}>
      <Image source={flags} style={{ left, top }} />
    </View>
  );
}

const width = 24;
const height = 18;
const flagsPerRow = 16;

const styles = StyleSheet.create({
  window: { width, height, overflow: "hidden", borderRadius: 2 },
});
