import { useQuery } from "@/kit/useQuery";
import { Homepage } from "@/data/Homepage";
import { BackText } from "@/widgets/headers/BackText";
import { constant } from "@/widgets/theme";
import { BannerHeader } from "./BannerHeader";

type Props = {
  /** The title. */
  page?: string;
  imageSource?: number;
  /** "image" shows the picture in the place of the title. */
  titleMethod?: "image" | "text";
  /** The learner's cloud shows one list: the title makes room for the way back. */
  myCloudHeader?: boolean;
  setMyCloudHeader?: (isOn: boolean) => void;
  setMyCloudPage?: (page: "allItems") => void;
};

/** A banner header with the app's main banners. */
export function Header({
  page,
  imageSource,
  titleMethod,
  myCloudHeader = false,
  setMyCloudHeader,
  setMyCloudPage,
}: Props) {
  const { data: banners } = useQuery(Homepage.getMainBanners);

  const backToAllItems = () => {
    setMyCloudPage?.("allItems");
    setMyCloudHeader?.(false);
  };

  return (
    <BannerHeader
      banners={banners ?? []}
      title={page}
      titleImageSource={titleMethod === "image" ? imageSource : undefined}
      renderTitle={
        myCloudHeader
          ? () => <BackText color={constant.WHITE} onPress={backToAllItems} />
          : undefined
      }
    />
  );
}
