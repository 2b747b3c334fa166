import { isRepeated } from "./repeated";
import { openableAddress } from "./schemes";

export async function openAddress(address: string): Promise<boolean> {
  const url = openableAddress(address);
  if (!url) return false;
  if (isRepeated(url)) return true;
  const link = document.createElement("a");
  link.href = url;
  link.rel = "noopener noreferrer";
  // Mail and telephone programs open by themselves, without an empty tab.
  if (url.startsWith("http")) link.target = "_blank";
  link.click();
  return true;
}
