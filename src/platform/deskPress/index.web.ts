import type { KeyboardEvent, MouseEvent } from "react";
import type { GestureResponderEvent, PressableProps } from "react-native";

/** The space bar presses, and what asks for a menu does what a long press does. */
export const deskPress = (onLongPress: PressableProps["onLongPress"]) => ({
  onKeyDown: pressBySpace,
  onContextMenu: (event: MouseEvent) => {
    // A long touch asks for the menu too, but has called `onLongPress` already.
    if (!onLongPress || event.defaultPrevented) return;
    event.preventDefault();
    onLongPress(event as unknown as GestureResponderEvent);
  },
});

/** By itself, the space bar presses real buttons only: no hearts, choices, switches or tabs. */
function pressBySpace(event: KeyboardEvent<HTMLElement>) {
  const { key, target, currentTarget, repeat } = event;
  const isOwn = target === currentTarget && currentTarget.tagName !== "BUTTON";
  if (key !== " " || !isOwn) return;
  // The page would scroll.
  event.preventDefault();
  if (!repeat) currentTarget.click();
}
