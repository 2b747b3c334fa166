import type { StyleProp, ViewStyle } from "react-native";

export type PlayerFrameProps = {
  /** On a site that the caller has checked. */
  address: string;
  style?: StyleProp<ViewStyle>;
};
