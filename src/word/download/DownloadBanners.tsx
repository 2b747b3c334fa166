import { useEffect, useState } from "react";
import { useReducedMotion } from "react-native-reanimated";
import { Carousel } from "react-native-reanimated-carousel";
import { downloadBanners } from "@/data/downloadBanners";
import type { DownloadBanner } from "@/data/downloadBanners";
import DeviceDimesions from "@/widgets/DeviceDimesions";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";

/** A point more than the screen, or a seam shows between two slides. */
const slide = {
  width: DeviceDimesions.ScreenWidth + 1,
  height: (DeviceDimesions.ScreenWidth * 1200) / 1125 + 1,
};

/** Something to look at while a download takes its time. */
export function DownloadBanners() {
  const [banners, setBanners] = useState<DownloadBanner[]>([]);
  const isStill = useReducedMotion();

  useEffect(() => {
    void downloadBanners().then(setBanners);
  }, []);

  if (banners.length === 0) return null;
  return (
    <Carousel
      loop={banners.length > 1}
      scrollEnabled={banners.length > 1}
      autoplay={banners.length > 1 && !isStill}
      autoplayInterval={Math.max(banners[0].time_gap ?? 10, 1) * 1000}
      snapMode="nearest"
      style={slide}
      onConfigurePanGesture={(gesture) => {
        gesture.activeOffsetX([-10, 10]);
        gesture.config.touchAction = "pan-y";
      }}
      data={banners}
      renderItem={({ item }) => (
        <RemoteImage uri={item.banner_img_url} resizeMode="stretch" style={slide} />
      )}
    />
  );
}
