import { manipulateAsync, SaveFormat } from "expo-image-manipulator";
import { launchImageLibraryAsync } from "expo-image-picker";
import type { ImagePickerAsset } from "expo-image-picker";

export type Photo = { uri: string; type: string; fileName: string };

/** What the service takes. Phones also hold other kinds, and larger ones. */
const commonTypes = ["image/jpeg", "image/gif", "image/png", "image/bmp"];
const largestFile = 10_000_000;
/** Of a photo that is drawn anew, in points: letters on it stay readable. */
const longestSide = 2560;

/** The learner chooses a photo that can be sent. Null when they back out. */
export async function pickPhoto(): Promise<Photo | null> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: "images" });
  if (!assets?.[0]?.uri) return null;
  const [asset] = assets;
  const { uri, mimeType = "", fileSize = Infinity } = asset;
  const fileName = (asset.fileName || uri).split("/").at(-1) ?? "";
  const isFit = commonTypes.includes(mimeType) && fileSize <= largestFile;
  if (isFit) return { uri, type: mimeType, fileName };
  return {
    uri: await redrawn(asset),
    type: "image/jpeg",
    fileName: fileName.replace(/([.][^.]*)?$/, ".jpg"),
  };
}

async function redrawn({ uri, width, height }: ImagePickerAsset): Promise<string> {
  const side = width > height ? { width: longestSide } : { height: longestSide };
  const isLarge = Math.max(width, height) > longestSide;
  const picture = await manipulateAsync(uri, isLarge ? [{ resize: side }] : [], {
    format: SaveFormat.JPEG,
    compress: 0.85,
  });
  return picture.uri;
}
