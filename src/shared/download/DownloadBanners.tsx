import { useEffect, useState } from "react";
import { downloadBanners } from "@/data/downloadBanners";
import type { DownloadBanner } from "@/data/downloadBanners";
import { log } from "@/platform/log";
import { BannerSlides } from "@/widgets/pictures/BannerSlides";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";

/** Something to look at while a download takes its time. */
export function DownloadBanners() {
  const [banners, setBanners] = useState<DownloadBanner[]>([]);

  useEffect(() => {
    downloadBanners().then(setBanners, (error) => log.warn("banners", error));
  }, []);

  if (banners.length === 0) return null;
  return (
    <BannerSlides
      banners={banners}
      ratio={1200 / 1125}
      renderBanner={(banner, slide) => (
        <RemoteImage uri={banner.banner_img_url} resizeMode="stretch" style={slide} />
      )}
    />
  );
}
