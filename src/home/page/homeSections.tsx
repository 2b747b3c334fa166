import type { ReactElement } from "react";
import { goTo } from "@/kit/navigation";
import type { FilterSelection } from "@/kit/routes";
import type { HomepageResponse } from "@/data/client/home";
import { useTranslate } from "@/i18n/LocalizationProvider";
import {
  CompositeAdList,
  NewProductExpressList,
} from "@/shared/catalogue/sections/CompositeAdList";
import {
  NewArrivalList,
  TopChartsList,
} from "@/shared/catalogue/sections/TitledProductList";
import { TopSearchesList } from "@/shared/catalogue/sections/TopSearchesList";
import { isArrayWithValue } from "@/widgets/isArrayWithValue";

const showOverview = (filter: FilterSelection) =>
  goTo("ProductOverviewScreen", { filter });
const topicOf = (id?: string): FilterSelection => (id ? { topic: { data: [id] } } : {});

/** The catalogue as the service arranges it for the home page, from top to bottom. */
export function sectionsOf(response: HomepageResponse): ReactElement[] {
  const { newArrival, themedActivity, newProductExpress, topCharts, topSearches } =
    response;
  const sections: ReactElement[] = [];

  if (isArrayWithValue(newArrival)) {
    sections.push(
      <NewArrivalList
        key="new"
        contents={newArrival}
        onContentShowMore={(id) => showOverview(topicOf(id))}
      />,
    );
  }
  if (themedActivity) {
    sections.push(<Activities key="activities" {...themedActivity} />);
  }
  if (isArrayWithValue(newProductExpress)) {
    sections.push(<NewProductExpressList key="videos" contents={newProductExpress} />);
  }
  if (isArrayWithValue(topCharts)) {
    sections.push(
      <TopChartsList
        key="charts"
        contents={topCharts}
        onShowMore={(id) =>
          showOverview({ ...topicOf(id), order: { data: ["hot"], disabled: true } })
        }
      />,
    );
  }
  if (isArrayWithValue(topSearches)) {
    sections.push(
      <TopSearchesList
        key="searches"
        contents={topSearches}
        onPress={(id) => showOverview({ tags: { data: [id], disabled: true } })}
      />,
    );
  }
  return sections;
}

function Activities({
  composite,
  flat,
}: NonNullable<HomepageResponse["themedActivity"]>) {
  const { translations } = useTranslate();

  return (
    <CompositeAdList
      title={translations["Homepage.ThemedActivity.Title"]}
      compositeBanners={composite}
      flatBanners={flat}
    />
  );
}
