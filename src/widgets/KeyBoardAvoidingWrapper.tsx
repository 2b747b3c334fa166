import { KeyboardAvoidingView, Platform } from "react-native";
import type { KeyboardAvoidingViewProps } from "react-native";

/** Keeps its content above the phone's keyboard. */
export const KeyBoardAvoidingWrapper = (props: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView
    behavior={Platform.OS === "ios" ? "padding" : "height"}
    {...props}
  />
);
