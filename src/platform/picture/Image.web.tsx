import { StyleSheet, View } from "react-native";
import type { ImageProps, ImageURISource, ViewStyle } from "react-native";

type Props = ImageProps & { source: ImageURISource };

/**
 * What "react-native" calls `Image`, for the browser: one element, which has its size from the
 * start. The usual one draws a picture three times, first without a size, and measures it each time.
 */
export default function Image({ source, resizeMode, tintColor, style, ...view }: Props) {
  const { uri, width, height } = source;
  const picture = `url(${JSON.stringify(uri)})`;
  const size = sizes[resizeMode ?? "cover"];
  const look = tintColor
    ? { backgroundColor: tintColor, maskImage: picture, maskSize: size }
    : { backgroundImage: picture, backgroundSize: size };

  return (
    <View
      role={view.accessibilityLabel ? "img" : undefined}
      {...view}
      style={[styles.picture, { width, height }, style as ViewStyle, look]}
    />
  );
}

const sizes = {
  cover: "cover",
  contain: "contain",
  stretch: "100% 100%",
  center: "auto",
  repeat: "auto",
  none: "auto",
};

const centered = {
  backgroundPosition: "center",
  backgroundRepeat: "no-repeat",
  maskPosition: "center",
  maskRepeat: "no-repeat",
} as ViewStyle;

const styles = StyleSheet.create({ picture: { overflow: "hidden", ...centered } });
