import { goTo } from "@/kit/navigation";
import type { PromoteEvent } from "@/data/NotifyService";
import { openAddress } from "@/platform/addresses";
import { useProductPress } from "../catalogue/press/useProductPress";

/** Leads to what an event is about. */
export function useEventPress() {
  const { onWordPress, onKivPress } = useProductPress();

  return ({ type, url, html, imgURL, durationText }: PromoteEvent) => {
    const page = { linkURL: url ?? "", imgURL: imgURL ?? "" };
    if (type === "2") goTo("NotificationAd1", page);
    if (type === "3") {
      const text = { html: html ?? "", durationText: durationText ?? "" };
      goTo("NotificationAd2", { ...page, ...text });
    }
    if (!url) return;
    if (type === "1") void openAddress(url);
    if (type === "4") onWordPress(url);
    if (type === "5") onKivPress(url);
  };
}
