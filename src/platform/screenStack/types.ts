import type { StyleProp, ViewStyle } from "react-native";

/** How a screen enters and leaves. */
export type ScreenMotion = {
  animation?: "none" | "slide_from_right" | "slide_from_bottom" | "fade_from_bottom";
  /** A swipe from the edge leads back. */
  gestureEnabled?: boolean;
  /** The screen below stays visible. */
  presentation?: "transparentModal";
  contentStyle?: StyleProp<ViewStyle>;
};
