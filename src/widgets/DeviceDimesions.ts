import { Dimensions } from "react-native";

const window = Dimensions.get("window");

/** The window in points, as it was when the app loaded. */
const DeviceDimesions = {
  ScreenWidth: Math.round(window.width),
  ScreenHeight: Math.round(window.height),
};

export default DeviceDimesions;
