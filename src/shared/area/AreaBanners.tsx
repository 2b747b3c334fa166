import type { Source } from "@/kit/loaded";
import { useLoaded } from "@/kit/useLoaded";
import type { HeaderBanner } from "@/data/catalogue";
import type { LangKey } from "@/i18n/languages";
import { BannerHeader } from "../banner/BannerHeader";

type Props = {
  banners: Source<{ lang: LangKey }, HeaderBanner[]>;
  title: string;
  themeColor: string;
};

/** The top of an area's home. Without banners their room stays, so that nothing below moves. */
export function AreaBanners({ banners, ...header }: Props) {
  const { data, status } = useLoaded(banners, {});
  return (
    <BannerHeader
      {...header}
      banners={data ?? []}
      bannerIsLoading={!data && status === "loading"}
    />
  );
}
