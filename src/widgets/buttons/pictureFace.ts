import type { ViewStyle } from "react-native";
import { Colors } from "../theme";

/** What a soft button with a picture looks like, whatever style it is given. */
export const pictureFace: ViewStyle = {
  alignItems: "center",
  justifyContent: "center",
  borderWidth: 1,
  borderColor: "#F2F2F230",
  backgroundColor: Colors.background,
};
