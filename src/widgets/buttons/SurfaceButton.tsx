import { View } from "react-native";
import type { PressableProps, StyleProp, ViewStyle } from "react-native";
import { Press } from "../Press";
import { surface } from "../Surface";

export type SurfaceButtonProps = Omit<PressableProps, "style"> & {
  /** What a screen reader says, and what tests find the button by. */
  accessibilityLabel: string;
  /** Stays pressed in: the button is chosen. */
  inner?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Takes the place of `style` while a finger is on it. */
  pressedStyle?: StyleProp<ViewStyle>;
  /** Of a holder around the button. */
  containerStyle?: StyleProp<ViewStyle>;
};

/** A raised surface that gives way under the finger. All soft buttons are made of it. */
export function SurfaceButton({
  inner,
  style,
  pressedStyle = style,
  containerStyle,
  ...pressable
}: SurfaceButtonProps) {
  const button = (
    <Press
      aria-selected={inner}
      {...pressable}
      style={({ pressed }) => surface(pressed ? pressedStyle : style, inner || pressed)}
    />
  );
  return containerStyle ? <View style={containerStyle}>{button}</View> : button;
}
