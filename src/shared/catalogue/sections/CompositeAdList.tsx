import { StyleSheet, View } from "react-native";
import { FlatList } from "@/widgets/scrolling";
import type { BannerItem, VideoItem } from "@/data/catalogue";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { isArrayWithValue } from "@/widgets/isArrayWithValue";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { NeomorphButton } from "../press/NeomorphButton";
import { ShortVideoCell, TallVideoCell } from "../videos/VideoCells";
import { CategoryHeader } from "./CategoryHeader";

type Props = {
  title?: string;
  themeColor?: string;
  compositeBanners?: BannerItem[];
  flatBanners?: BannerItem[];
  videoCells?: VideoItem[];
};

/** Banners in a layout that suits their number, then flat ones, then videos. */
export function CompositeAdList({
  title,
  themeColor,
  compositeBanners,
  flatBanners,
  videoCells,
}: Props) {
  const width = useRoomAcross() * 0.92;

  return (
    <View style={title ? styles.section : styles.untitledSection}>
      {title ? <CategoryHeader title={title} themeColor={themeColor} /> : null}
      {isArrayWithValue(compositeBanners) && (
        <CompositeBannerList banners={compositeBanners} />
      )}
      {flatBanners?.map((banner, index) => (
        <ImageCell
          key={index}
          banner={banner}
          number={(compositeBanners?.length ?? 0) + index + 1}
          size={{ width, height: (width / 343) * 110 }}
        />
      ))}
      {videoCells?.map((video, index) => (
        <TallVideoCell key={index} videoItem={video} />
      ))}
    </View>
  );
}

function CompositeBannerList({ banners }: { banners: BannerItem[] }) {
  const [first, ...others] = banners;
  const room = useRoomAcross();
  const width = room * 0.92;
  const sizeOf = (part: number) => ({ width: part, height: part * 0.627 });
  const big = sizeOf(width);
  const half = sizeOf((width - 9) / 2);
  const strip = sizeOf((width - 9) / 2.42);

  return (
    <>
      <ImageCell banner={first} number={1} size={big} />
      {others.length === 1 && <ImageCell banner={others[0]} number={2} size={big} />}
      {others.length === 2 && (
        <View style={styles.pair}>
          <ImageCell banner={others[0]} number={2} size={half} />
          <ImageCell banner={others[1]} number={3} size={half} />
        </View>
      )}
      {others.length > 2 && (
        <FlatList
          horizontal
          nestedScrollEnabled
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={[
            styles.stripContent,
            { paddingHorizontal: room * 0.04 },
          ]}
          data={others}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item, index }) => (
            <ImageCell banner={item} number={index + 2} size={strip} />
          )}
        />
      )}
    </>
  );
}

type ImageCellProps = {
  banner: BannerItem;
  /** Tells banners apart for those who can't see them. */
  number: number;
  size: { width: number; height: number };
};

function ImageCell({ banner, number, size }: ImageCellProps) {
  const { translations } = useTranslate();

  return (
    <NeomorphButton
      accessibilityLabel={`${translations["Homepage.ThemedActivity.Title"]} ${number}`}
      style={[size, styles.banner]}
      destination={banner.destination}
      paramsData={banner.paramsData}
    >
      <RemoteImage
        uri={banner.imageUrl}
        resizeMode="cover"
        style={{ width: size.width - 10, height: size.height - 10, borderRadius: 3 }}
      />
    </NeomorphButton>
  );
}

/** Videos about new products: the first one large. */
export function NewProductExpressList({
  contents,
  themeColor,
}: {
  contents?: VideoItem[];
  themeColor?: string;
}) {
  const { translations } = useTranslate();
  const width = useRoomAcross() * 0.92;
  if (!contents?.length) return null;
  const [first, ...others] = contents;

  return (
    <View style={styles.section}>
      <CategoryHeader
        title={translations["Homepage.NewProductExpress.Title"]}
        themeColor={themeColor}
      />
      <TallVideoCell videoItem={first} />
      {others.map((video, index) => (
        <ShortVideoCell key={index} videoItem={video} style={{ width }} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: "center", paddingTop: 20 },
  untitledSection: { alignItems: "center", marginTop: 25 },
  banner: { alignItems: "center", justifyContent: "center" },
  pair: { flexDirection: "row", gap: 9 },
  strip: { width: "100%" },
  stripContent: { gap: 9 },
});
