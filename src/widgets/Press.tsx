import type { Ref } from "react";
import { Platform, Pressable, View } from "react-native";
import type {
  GestureResponderEvent,
  Insets,
  PressableProps,
  ViewStyle,
} from "react-native";
import { useTouch } from "@/platform/cover";
import { deskPress } from "@/platform/deskPress";

const lacksHitSlop = Platform.OS === "web";

type Props = PressableProps & { ref?: Ref<View> };

/**
 * Everything that can be pressed is made of this. It pales under the finger, unless its `style` is
 * a function, which brings a look of its own. `hitSlop` widens the area that can be touched, in the
 * browser too. A `Press` that is hidden from screen readers, or has the role "none", can't be
 * reached by keyboard either: it only gives fingers more room for what another button does.
 */
export function Press({ style, hitSlop, children, ...pressable }: Props) {
  const touch = useTouch();
  const unlessStray = (press: PressableProps["onPress"]) =>
    press && ((event: GestureResponderEvent) => touch.isStray() || press(event));

  return (
    <Pressable
      accessibilityRole={pressable["aria-hidden"] ? "none" : "button"}
      tabIndex={isForFingers(pressable) ? -1 : undefined}
      {...deskPress(pressable.onLongPress)}
      {...pressable}
      onTouchStart={touch.begin}
      onTouchCancel={touch.end}
      onPress={unlessStray(pressable.onPress)}
      onLongPress={unlessStray(pressable.onLongPress)}
      hitSlop={hitSlop}
      style={
        typeof style === "function"
          ? style
          : ({ pressed }) => [style, pressed && pressedLook]
      }
    >
      {(state) => (
        <>
          {lacksHitSlop && hitSlop && !pressable.disabled ? (
            <View style={around(hitSlop)} />
          ) : null}
          {typeof children === "function" ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}

const isForFingers = (pressable: PressableProps) =>
  pressable["aria-hidden"] === true || pressable.accessibilityRole === "none";

export const pressedLook: ViewStyle = { opacity: 0.7 };

function around(slop: number | Insets): ViewStyle {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === "number"
    ? { top: slop, right: slop, bottom: slop, left: slop }
    : slop;
  return { position: "absolute", top: -top, right: -right, bottom: -bottom, left: -left };
}
