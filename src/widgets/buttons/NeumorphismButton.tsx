import type {
  GestureResponderEvent,
  PressableProps,
  StyleProp,
  TextStyle,
  ViewStyle,
} from "react-native";
import { Text } from "../Text";
import { constant } from "../theme";
import { SurfaceButton } from "./SurfaceButton";

type Props = {
  text: string;
  width?: ViewStyle["width"];
  height?: ViewStyle["height"];
  borderRadius?: number;
  fontSize?: number;
  textStyle?: StyleProp<TextStyle>;
  /** Of the shadow, at rest and while a finger is on the button. */
  pressOutShadowOpacity?: number;
  pressInShadowOpacity?: number;
  /** Wins over everything above. */
  neomorphStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  hitSlop?: PressableProps["hitSlop"];
  onPress?: (event: GestureResponderEvent, text: string) => void;
};

/** A soft button with a text. */
export function NeumorphismButton({
  text,
  width,
  height,
  borderRadius,
  fontSize,
  textStyle,
  pressOutShadowOpacity,
  pressInShadowOpacity,
  neomorphStyle,
  disabled,
  hitSlop,
  onPress,
}: Props) {
  const face = (shadowOpacity?: number): StyleProp<ViewStyle> => [
    { alignItems: "center", justifyContent: "center" },
    { width, height, borderRadius, shadowOpacity },
    neomorphStyle,
  ];

  return (
    <SurfaceButton
      accessibilityLabel={text}
      disabled={disabled}
      hitSlop={hitSlop}
      style={face(pressOutShadowOpacity)}
      pressedStyle={face(pressInShadowOpacity)}
      onPress={(event) => onPress?.(event, text)}
    >
      <Text
        style={[{ color: constant.BLACK }, textStyle, fontSize ? { fontSize } : null]}
      >
        {text}
      </Text>
    </SurfaceButton>
  );
}
