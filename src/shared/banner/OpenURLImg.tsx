import type { ImageStyle, StyleProp } from "react-native";
import type { Destination } from "@/data/catalogue";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { OpenUrlTouchableWithoutFeedback } from "../catalogue/press/OpenUrlTouchable";

type Props = Destination & {
  imgUrl: string;
  /** Its size. */
  style: StyleProp<ImageStyle>;
  /** What a screen reader says. */
  accessibilityLabel: string;
};

/** A slide that leads somewhere. */
export const OpenURLImg = ({ imgUrl, style, ...destination }: Props) => (
  <OpenUrlTouchableWithoutFeedback {...destination}>
    <RemoteImage isSlide uri={imgUrl} resizeMode="stretch" style={style} />
  </OpenUrlTouchableWithoutFeedback>
);
