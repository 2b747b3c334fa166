import type { PressableProps, StyleProp, ViewStyle } from "react-native";
import { Press } from "@/widgets/Press";
import { useProductPress } from "./useProductPress";
import type { ProductPress } from "./useProductPress";

type Props = Omit<PressableProps, "onPress"> & ProductPress;

/** Makes whatever it holds lead to a destination. */
export function OpenUrlTouchableOpacity({
  product,
  destination,
  paramsData,
  onPress,
  onPressOverride,
  ...pressable
}: Props) {
  const target = { product, destination, paramsData, onPress, onPressOverride };
  const { onProductPress } = useProductPress(target);

  return <Press {...pressable} onPress={onProductPress} />;
}

type PlainProps = Omit<Props, "style"> & { style?: StyleProp<ViewStyle> };

/** The same without a pressed look. */
export const OpenUrlTouchableWithoutFeedback = ({ style, ...touchable }: PlainProps) => (
  <OpenUrlTouchableOpacity {...touchable} style={() => style} />
);
