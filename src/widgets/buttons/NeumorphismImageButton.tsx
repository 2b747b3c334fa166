import { Image } from "react-native";
import type { ImageStyle, StyleProp } from "react-native";
import { RemoteImage } from "../pictures/RemoteImage";
import { pictureSize } from "../pictures/pictureSize";
import { pictureFace } from "./pictureFace";
import { SurfaceButton } from "./SurfaceButton";
import type { SurfaceButtonProps } from "./SurfaceButton";

type Props = Omit<SurfaceButtonProps, "style" | "pressedStyle" | "children" | "inner"> & {
  imageStyle?: StyleProp<ImageStyle>;
  /** Its shadow and its corners. */
  neomorphStyle?: SurfaceButtonProps["style"];
} & (
    | { imgType: "uri"; imgSource: string; width: number; height: number }
    | { imgType?: never; imgSource: number; width?: number; height?: number }
  );

/** A soft button with a picture, from the web or of the app's own. */
export function NeumorphismImageButton({
  imgType,
  imgSource,
  width,
  height,
  imageStyle,
  neomorphStyle,
  ...button
}: Props) {
  const own = imgType === "uri" ? { width: 0, height: 0 } : pictureSize(imgSource);
  const face = { width: width ?? own.width + 8, height: height ?? own.height + 8 };
  const picture = [{ width: face.width - 10, height: face.height - 10 }, imageStyle];

  return (
    <SurfaceButton {...button} style={[neomorphStyle, pictureFace, face]}>
      {imgType === "uri" ? (
        <RemoteImage uri={imgSource} style={picture} />
      ) : (
        <Image source={imgSource} style={picture} resizeMode="contain" />
      )}
    </SurfaceButton>
  );
}
