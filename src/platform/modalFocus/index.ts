import { useRef } from "react";
import type { View } from "react-native";

/** Phones keep to a modal view by its `aria-modal`. */
export const useModalFocus = (_isShown: boolean) => useRef<View>(null);

/** Phones find what a screen shows next by themselves. */
export const takeFocus = (_view: View | null | undefined) => {};
