import { Easing } from "react-native-reanimated";

export const menuRed = "#fc2307";
export const easing = Easing.bezier(0.5, 1, 0.89, 1);
