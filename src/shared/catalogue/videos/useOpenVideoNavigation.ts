import { goTo } from "@/kit/navigation";
import type { VideoItem } from "@/data/catalogue";
import { leadOn } from "./leadOn";

/** Gives the function that opens a video over the page. */
export const useOpenVideoNavigation = (video: VideoItem) => () => {
  const end = {
    finishType: video.finish_type,
    finishValue: video.finish_value,
    wordBookCode: video.book_code,
    paramsData: video.paramsData,
  };
  goTo("VideoFull", {
    videoUrl: video.video_url ?? "",
    previousScreen: "VideoAd",
    ...end,
    introduceBtnOnPress: leadOn(end),
  });
};
