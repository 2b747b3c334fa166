import type { PromoteEvent } from "@/data/NotifyService";
import { BuyRecord } from "@/home/page/BuyRecord";
import { EventBand } from "@/home/page/EventBand";
import { NavigationList } from "@/home/page/NavigationList";

const event: PromoteEvent = {
  id: "1",
  type: "1",
  iconText: "限時優惠",
  title: "從家裡到公司，英文單字每天用得到：十二週完成計畫",
  durationText: null,
  url: "https://www.example.org/kotonami",
  html: null,
  imgURL: null,
};

/** The home page's own parts. */
export const HomeExamples = () => (
  <>
    <EventBand event={event} />
    <EventBand event={{ ...event, title: "Sale", iconText: "ABCDE" }} />
    <EventBand event={null} />
    <NavigationList />
    <BuyRecord />
  </>
);
