import { Image } from "react-native";
import type { StyleProp, TextStyle } from "react-native";
import { Text } from "../Text";

type Props = {
  text: string;
  keyword: string;
  /** A picture of the app, drawn at its own size. */
  imageSource: number;
  /** Of the text. */
  lang?: string;
  textStyle?: StyleProp<TextStyle>;
};

/** A text with a picture in the place of a keyword, where that stands first. */
export function ConvertRNTextToImage({
  text,
  keyword,
  imageSource,
  lang,
  textStyle,
}: Props) {
  const start = text.indexOf(keyword);
  if (start < 0)
    return (
      <Text lang={lang} style={textStyle}>
        {text}
      </Text>
    );
  return (
    <Text lang={lang} style={textStyle}>
      {text.slice(0, start)}
      <Image source={imageSource} />
      {text.slice(start + keyword.length)}
    </Text>
  );
}
