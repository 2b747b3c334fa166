import { Dimensions } from "react-native";

const window = Dimensions.get("window");

/** The window as it was when the app loaded. */
const Define = {
  ScreenWidth: Math.round(window.width),
  ScreenHeight: Math.round(window.height),
};

export default Define;
