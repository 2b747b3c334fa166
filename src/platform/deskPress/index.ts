import type { PressableProps } from "react-native";

/** What a pressable needs for keyboard and mouse. Phones see to that themselves. */
export const deskPress = (_onLongPress: PressableProps["onLongPress"]) => ({});
