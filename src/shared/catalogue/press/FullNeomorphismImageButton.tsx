import { Image, StyleSheet } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import { SurfaceButton } from "@/widgets/buttons/SurfaceButton";
import { useRoomAcross } from "@/widgets/DeviceDimensions";

type Props = {
  imageSource: number;
  onPress: () => void;
  /** What a screen reader says: the picture tells it to the others. */
  accessibilityLabel: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A picture as wide as the page that is one soft button. */
export function FullNeomorphismImageButton({ imageSource, ...button }: Props) {
  const width = useRoomAcross() * 0.9;
  const height = (width * 660) / 1008;

  return (
    <SurfaceButton {...button} style={[styles.box, { width, height }]}>
      <Image
        source={imageSource}
        resizeMode="cover"
        style={{ width: width - 4, height: height - 4, borderRadius: 4 }}
      />
    </SurfaceButton>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center", borderRadius: 4 },
});
