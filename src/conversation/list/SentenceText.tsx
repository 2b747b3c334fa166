import type { TextStyle } from "react-native";
import { JapaneseText } from "@/widgets/markup/JapaneseText";
import { constant } from "@/widgets/theme";

type Props = {
  /** The sentence with its marks: for readings, boxes and highlighted words. */
  content: string;
  fontSize?: number;
  textColor?: string;
  fontWeight?: TextStyle["fontWeight"];
  lineHeight?: number;
  /** Of highlighted words. */
  themeColor?: string;
  textAlign?: "left" | "center" | "right";
};

/** A sentence of any study language. It takes no presses: what it lies on gets them. */
export const SentenceText = ({
  content,
  fontSize = 20,
  lineHeight = 25,
  fontWeight = "400",
  textColor = constant.THEME_COLOR,
  ...look
}: Props) => (
  <JapaneseText
    text={content}
    color={textColor}
    {...{ fontSize, lineHeight, fontWeight }}
    {...look}
  />
);
