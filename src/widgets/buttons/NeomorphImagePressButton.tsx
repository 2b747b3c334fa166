import { Image } from "react-native";
import { pictureSize } from "../pictures/pictureSize";
import { pictureFace } from "./pictureFace";
import { SurfaceButton } from "./SurfaceButton";
import type { SurfaceButtonProps } from "./SurfaceButton";

type Props = Omit<SurfaceButtonProps, "style" | "pressedStyle" | "children"> & {
  imgSource: number;
  neomorphStyle?: SurfaceButtonProps["style"];
};

/** A soft button whose picture shrinks under the finger, unless the button is chosen (`inner`). */
export function NeomorphImagePressButton({ imgSource, neomorphStyle, ...button }: Props) {
  const { width, height } = pictureSize(imgSource);

  return (
    <SurfaceButton {...button} style={[neomorphStyle, pictureFace]}>
      {({ pressed }) => {
        const scale = pressed && !button.inner ? 0.95 : 1;
        return (
          <Image
            source={imgSource}
            style={{ width: width * scale, height: height * scale }}
          />
        );
      }}
    </SurfaceButton>
  );
}
