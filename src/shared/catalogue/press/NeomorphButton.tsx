import { StyleSheet } from "react-native";
import type { ViewProps } from "react-native";
import { SurfaceButton } from "@/widgets/buttons/SurfaceButton";
import type { SurfaceButtonProps } from "@/widgets/buttons/SurfaceButton";
import { pressedLook } from "@/widgets/Press";
import { Surface } from "@/widgets/Surface";
import { useProductPress } from "./useProductPress";
import type { ProductPress } from "./useProductPress";

/** The soft box that the catalogue is made of. */
export const StandardNeomorph = ({ style, ...box }: ViewProps & { inner?: boolean }) => (
  <Surface {...box} style={[styles.box, style]} />
);

type Props = Omit<SurfaceButtonProps, "onPress" | "pressedStyle"> & ProductPress;

/** The same box as a button. It opens its destination, or runs what it is given. */
export function NeomorphButton({
  product,
  destination,
  paramsData,
  onPress,
  onPressOverride,
  style,
  ...button
}: Props) {
  const target = { product, destination, paramsData, onPress, onPressOverride };
  const { onProductPress } = useProductPress(target);

  return (
    <SurfaceButton
      {...button}
      style={[styles.box, style]}
      // A picture may cover the whole button and hide the pressed surface, so the button pales as well.
      pressedStyle={[styles.box, style, pressedLook]}
      onPress={onProductPress}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    marginVertical: 5,
    borderWidth: 1,
    borderColor: "#F2F2F230",
    borderRadius: 4,
  },
});
