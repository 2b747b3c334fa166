import { Pressable } from "react-native";
import type { PressableProps } from "react-native";
import { useProductPress } from "./useProductPress";
import type { ProductPress } from "./useProductPress";

type Props = Omit<PressableProps, "onPress"> & ProductPress;

/** Makes whatever it holds lead to a destination, without a look of its own. */
export function OpenUrlTouchableWithoutFeedback({
  product,
  destination,
  paramsData,
  onPress,
  onPressOverride,
  ...pressable
}: Props) {
  const target = { product, destination, paramsData, onPress, onPressOverride };
  const { onProductPress } = useProductPress(target);

  return <Pressable accessibilityRole="button" {...pressable} onPress={onProductPress} />;
}
