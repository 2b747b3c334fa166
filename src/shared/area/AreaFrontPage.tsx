import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import type { Source } from "@/kit/loaded";
import type { FilterSelection } from "@/kit/routes";
import { actions as learn } from "@/kit/slices/learn";
import { useAppDispatch } from "@/kit/store";
import { useLoaded } from "@/kit/useLoaded";
import type { Answer } from "@/kit/useLoaded";
import type { AreaHomeData, TopicContent } from "@/data/catalogue";
import type { LearningArea, LearningRecordRow } from "@/data/LearningRecord";
import DeviceDimensions from "@/widgets/DeviceDimensions";
import { isArrayWithValue } from "@/widgets/isArrayWithValue";
import { LoadState } from "@/widgets/LoadState";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { Colors, constant } from "@/widgets/theme";
import { CompositeAdList } from "../catalogue/sections/CompositeAdList";
import { LearnRecordPage } from "../catalogue/sections/LearnRecordList";
import {
  NewArrivalList,
  ProductOverviewList,
} from "../catalogue/sections/TitledProductList";
import { useOpenLearnRecord } from "./openLearnRecord";

type Props = {
  area: LearningArea;
  themeColor?: string;
  /** What the service shows. */
  home: Answer<AreaHomeData & { newArrival?: TopicContent[] }>;
  learnRecords: Source<object, LearningRecordRow[]>;
  /** How many of them show; all, when left out. */
  recordCount?: number;
  /** Today's word, question or sentence. */
  children: ReactNode;
  /** What the area has besides its catalogue. */
  belowArrivals?: ReactNode;
};

/** The front page of a learning area: something for today, the catalogue, the study diary. */
export function AreaFrontPage({
  area,
  themeColor = Colors.wordTheme,
  home,
  learnRecords,
  recordCount,
  children,
  belowArrivals,
}: Props) {
  const dispatch = useAppDispatch();
  const openRecord = useOpenLearnRecord();
  const { newArrival, adList1, adList2, productOverview } = home.data ?? {};
  const records = useLoaded(learnRecords, {}).data ?? [];
  const topic = { data: [area] };

  const showOverview = (more: FilterSelection = {}) =>
    goTo("ProductOverviewScreen", { filter: { topic, ...more }, themeColor });
  const showRecords = () =>
    goTo("LearnRecord", { themeColor, filter: { topic: { ...topic, disabled: true } } });

  return (
    <View style={styles.page}>
      <LearnRecordPage
        records={records.slice(0, recordCount)}
        themeColor={themeColor}
        contentContainerStyle={styles.content}
        onPress={({ item }) => openRecord(item)}
        onLongPress={({ id }) => dispatch(learn.deleteRecord(id))}
        onShowMore={showRecords}
      >
        <View style={styles.today}>{children}</View>
        <LoadState of={home} themeColor={themeColor} loadingStyle={styles.firstLoad} />
        {isArrayWithValue(newArrival) && (
          <NewArrivalList
            contents={newArrival}
            themeColor={themeColor}
            onHeaderShowMore={() => showOverview()}
            onContentShowMore={() => showOverview()}
          />
        )}
        {belowArrivals}
        {adList1 && (
          <CompositeAdList
            themeColor={themeColor}
            compositeBanners={adList1.composite}
            flatBanners={adList1.flat}
            videoCells={adList2}
          />
        )}
        {isArrayWithValue(productOverview) && (
          <ProductOverviewList
            contents={productOverview}
            themeColor={themeColor}
            onContentShowMore={(language) =>
              showOverview(language ? { lang: { data: [language] } } : {})
            }
          />
        )}
      </LearnRecordPage>
      {/* While the page loads again, this turns over what is there already: nothing moves. */}
      <LoadingIndicator
        show={home.data !== null && home.status === "loading"}
        themeColor={themeColor}
        containerStyle={styles.reload}
        size={26}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // A figure stands on the upper edge of today's card.
  content: { paddingTop: 18, paddingBottom: 32 },
  today: { alignItems: "center", marginTop: 20 },
  /**
   * So high that what stands below is out of sight, and nobody sees it move once the page has loaded.
   */
  firstLoad: { height: DeviceDimensions.ScreenHeight * 0.5 },
  reload: {
    position: "absolute",
    top: 8,
    alignSelf: "center",
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: constant.WHITE,
    boxShadow: "0 2px 6px #00000033",
    pointerEvents: "none",
  },
});
