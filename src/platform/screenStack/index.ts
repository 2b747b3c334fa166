import { createNativeStackNavigator } from "@react-navigation/native-stack";
import type { ScreenMotion } from "./types";

export const createScreenStack = createNativeStackNavigator;

export const screenOptions = (motion: ScreenMotion) => ({
  headerShown: false,
  ...motion,
});
