import { useMemo } from "react";
import { useLoaded } from "@/kit/useLoaded";
import { useParams } from "@/kit/useParams";
import type { ProductSection } from "@/data/catalogue";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { CataloguePage } from "../catalogue/CataloguePage";
import * as productOverview from "./state";

/** The whole catalogue. */
export function ProductOverviewScreen() {
  const { themeColor } = useParams<"ProductOverviewScreen">();
  const { translations } = useTranslate();
  const overview = useLoaded(productOverview.source, {});
  const products = overview.data?.products;
  const sections = useMemo(() => products?.map(withDiscs), [products]);

  return (
    <CataloguePage
      title={translations["Homepage.ProductOverview.Title"]}
      themeColor={themeColor}
      sections={sections?.length ? sections : undefined}
      answer={overview}
    />
  );
}

/** Whatever the service calls them: books with audio are drawn as discs here. */
const withDiscs = (section: ProductSection): ProductSection =>
  section.topic.id === "kiv"
    ? { ...section, data: section.data.map((shelf) => ({ ...shelf, type: "voice" })) }
    : section;
