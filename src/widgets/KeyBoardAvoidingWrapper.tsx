import { KeyboardAvoidingView, Platform } from "react-native";
import type { KeyboardAvoidingViewProps } from "react-native";

/**
 * Keeps its content above the phone's keyboard. It measures where it stands in its parent, not on
 * the screen: the parent has to fill the window from the top.
 */
export const KeyBoardAvoidingWrapper = (props: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView
    behavior={Platform.OS === "ios" ? "padding" : "height"}
    {...props}
  />
);
