import { act, fireEvent, screen } from "@testing-library/react-native";
import { DeviceEventEmitter, KeyboardAvoidingView, StyleSheet, View } from "react-native";

/**
 * Opens the keyboard of a small iPhone, 568 points high. Answers how much room the view that avoids
 * the keyboard leaves for it.
 */
export async function openKeyboard(frame: { y: number; height: number }) {
  const [view] = screen.UNSAFE_getByType(KeyboardAvoidingView).findAllByType(View);
  fireEvent(view, "layout", { persist() {}, nativeEvent: { layout: frame } });
  const endCoordinates = { screenX: 0, screenY: 315, width: 320, height: 253 };
  await act(async () => {
    DeviceEventEmitter.emit("keyboardWillShow", { endCoordinates });
  });
  return StyleSheet.flatten(view.props.style).paddingBottom;
}
