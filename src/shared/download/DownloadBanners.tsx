import { StyleSheet, View } from "react-native";
import { useQuery } from "@/kit/useQuery";
import { downloadBanners } from "@/data/downloadBanners";
import { BannerSlides } from "@/widgets/pictures/BannerSlides";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";

/** Height by width. */
const ratio = 1200 / 1125;

/** Something to look at while a download takes its time. */
export function DownloadBanners() {
  const { data: banners, status } = useQuery(downloadBanners);

  // What stands below keeps its place.
  if (!banners && status === "loading") return <View style={styles.room} />;
  if (!banners?.length) return null;
  return (
    <BannerSlides
      banners={banners}
      ratio={ratio}
      renderBanner={(banner, slide) => (
        <RemoteImage
          isSlide
          uri={banner.banner_img_url}
          resizeMode="stretch"
          style={slide}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ room: { width: "100%", aspectRatio: 1 / ratio } });
