import { Linking } from "react-native";
import { isRepeated } from "./repeated";
import { openableAddress } from "./schemes";

/** Opens an address outside the app. Answers false when it must not or can't open. */
export async function openAddress(address: string): Promise<boolean> {
  const url = openableAddress(address);
  if (!url) return false;
  if (isRepeated(url)) return true;
  return Linking.openURL(url).then(
    () => true,
    () => false,
  );
}
