import { Asset } from "expo-asset";

/** How large a picture of the app is drawn, in points. */
export function pictureSize(picture: number): { width: number; height: number } {
  const { width, height } = Asset.fromModule(picture);
  return { width: width ?? 0, height: height ?? 0 };
}
