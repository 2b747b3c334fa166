import { Image, StyleSheet } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import { SurfaceButton } from "@/widgets/buttons/SurfaceButton";
import DeviceDimensions from "@/widgets/DeviceDimensions";

type Props = {
  imageSource: number;
  onPress: () => void;
  /** What a screen reader says: the picture tells it to the others. */
  accessibilityLabel: string;
  containerStyle?: StyleProp<ViewStyle>;
};

const width = DeviceDimensions.ScreenWidth * 0.9;
const height = (width * 660) / 1008;

/** A picture as wide as the page that is one soft button. */
export const FullNeomorphismImageButton = ({ imageSource, ...button }: Props) => (
  <SurfaceButton {...button} style={styles.box}>
    <Image source={imageSource} resizeMode="cover" style={styles.picture} />
  </SurfaceButton>
);

const styles = StyleSheet.create({
  box: { width, height, alignItems: "center", justifyContent: "center", borderRadius: 4 },
  picture: { width: width - 4, height: height - 4, borderRadius: 4 },
});
