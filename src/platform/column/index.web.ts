import { Dimensions } from "react-native";

/**
 * The page keeps the app in a column of its window. What the app knows as the window is that
 * column: this file is loaded first, so that nobody reads or hears of another width.
 */
const narrow = ({ window }: { window: { width: number } }) => {
  window.width = document.body.clientWidth;
};
narrow({ window: Dimensions.get("window") });
Dimensions.addEventListener("change", narrow);

export const columnLeft = () => document.body.offsetLeft;
