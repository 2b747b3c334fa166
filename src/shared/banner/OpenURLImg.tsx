import type { ImageStyle, StyleProp } from "react-native";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import type { Target } from "../catalogue/press/destinations";
import { OpenUrlTouchableWithoutFeedback } from "../catalogue/press/OpenUrlTouchable";

type Props = Omit<Target, "product"> & {
  imgUrl: string;
  /** Its size. */
  style: StyleProp<ImageStyle>;
  /** What a screen reader says. */
  accessibilityLabel: string;
};

/** A slide that leads somewhere. */
export const OpenURLImg = ({ imgUrl, style, ...target }: Props) => (
  <OpenUrlTouchableWithoutFeedback {...target}>
    <RemoteImage isSlide uri={imgUrl} resizeMode="stretch" style={style} />
  </OpenUrlTouchableWithoutFeedback>
);
