import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { downloadBanners } from "@/data/downloadBanners";
import type { DownloadBanner } from "@/data/downloadBanners";
import { log } from "@/platform/log";
import { BannerSlides } from "@/widgets/pictures/BannerSlides";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";

/** Height by width. */
const ratio = 1200 / 1125;

/** Something to look at while a download takes its time. */
export function DownloadBanners() {
  const [banners, setBanners] = useState<DownloadBanner[]>();

  useEffect(() => {
    downloadBanners().then(setBanners, (error) => {
      log.warn("banners", error);
      setBanners([]);
    });
  }, []);

  // What stands below keeps its place.
  if (!banners) return <View style={styles.room} />;
  if (banners.length === 0) return null;
  return (
    <BannerSlides
      banners={banners}
      ratio={ratio}
      renderBanner={(banner, slide) => (
        <RemoteImage uri={banner.banner_img_url} resizeMode="stretch" style={slide} />
      )}
    />
  );
}

const styles = StyleSheet.create({ room: { width: "100%", aspectRatio: 1 / ratio } });
