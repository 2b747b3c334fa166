import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import type { FilterSelection } from "@/kit/routes";
import { actions as learn } from "@/kit/slices/learn";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import figure from "@/assets/screen/Word/word_figure.png";
import { CompositeAdList } from "@/shared/catalogue/sections/CompositeAdList";
import { LearnRecordPage } from "@/shared/catalogue/sections/LearnRecordList";
import {
  NewArrivalList,
  ProductOverviewList,
} from "@/shared/catalogue/sections/TitledProductList";
import DailyClass from "@/shared/daily/DailyClass";
import { useTranslate } from "@/i18n/LocalizationProvider";
import DeviceDimesions from "@/widgets/DeviceDimesions";
import { isArrayWithValue } from "@/widgets/isArrayWithValue";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { Colors, colors } from "@/widgets/theme";
import { actions as wordBook } from "../books/state";
import { openLearnRecord } from "./openLearnRecord";

const themeColor = Colors.wordTheme;
const words = { data: ["word"] };

/** The front page of the word area. */
export function NewArrivalScreen() {
  const dispatch = useAppDispatch();
  const { langKey } = useTranslate();
  const { response, learnRecords, isLoading } = useAppSelector((state) => state.wordBook);
  const dailyWord = useAppSelector((state) => state.homepage.dailyWords);
  const { newArrival, adList1, adList2, productOverview } = response;
  const isFirstLoad = isLoading && Object.keys(response).length === 0;

  const load = useEffectEvent(() => {
    dispatch(wordBook.fetchData({ lang: langKey }));
    dispatch(wordBook.fetchLearnRecords());
  });
  useEffect(() => load(), []);

  return (
    <View style={styles.page}>
      <LearnRecordPage
        records={learnRecords}
        themeColor={themeColor}
        contentContainerStyle={styles.content}
        onPress={({ item }) => void openLearnRecord(item)}
        onLongPress={({ id }) => dispatch(learn.deleteRecord(id))}
        onShowMore={showRecords}
      >
        <View style={styles.dailyWord}>
          {dailyWord && (
            <DailyClass
              wordData={dailyWord}
              colorStyle={themeColor}
              figure={figure}
              floatImageStyle={styles.figure}
            />
          )}
        </View>
        <LoadingIndicator
          show={isFirstLoad}
          themeColor={themeColor}
          containerStyle={styles.firstLoad}
        />
        {newArrival && (
          <NewArrivalList
            contents={[newArrival]}
            themeColor={themeColor}
            onHeaderShowMore={() => showOverview()}
            onContentShowMore={() => showOverview()}
          />
        )}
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
      {/* Over what an earlier visit has loaded, so that nothing moves. */}
      <LoadingIndicator
        show={isLoading && !isFirstLoad}
        themeColor={themeColor}
        containerStyle={styles.reload}
        size={26}
      />
    </View>
  );
}

const showOverview = (more: FilterSelection = {}) =>
  goTo("ProductOverviewScreen", { filter: { topic: words, ...more }, themeColor });

const showRecords = () =>
  goTo("LearnRecord", { themeColor, filter: { topic: { ...words, disabled: true } } });

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The figure stands above the card.
  content: { paddingTop: 18, paddingBottom: 32 },
  dailyWord: { alignItems: "center", marginTop: 20 },
  figure: { top: -36, right: 5 },
  /** High enough that what follows moves out of sight, not down the screen. */
  firstLoad: { height: DeviceDimesions.ScreenHeight * 0.5 },
  reload: {
    position: "absolute",
    top: 8,
    alignSelf: "center",
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: colors.surface,
    boxShadow: "0 2px 6px #00000033",
    pointerEvents: "none",
  },
});
