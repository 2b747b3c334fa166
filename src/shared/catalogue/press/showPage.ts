import { openAddress } from "@/platform/addresses";
import { log } from "@/platform/log";

/** Opens a page of the web, outside the app. */
export async function showPage(address: string) {
  if (!(await openAddress(address))) log.warn("this address can't be opened", address);
}
