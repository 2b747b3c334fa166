/*
 * Shows the widgets of the catalogue with sample data: headers, daily words, product lists,
 * adverts, records and a whole area home. Many appear more than once, with full, partial and empty
 * data, so that their different states can be seen together. The area home scrolls by itself and
 * therefore opens in a modal instead of standing in the page. Inside it, a ranking can be narrowed
 * with a filter whose selection is kept here.
 */
import { useState } from "react";
import { Modal, StyleSheet, View } from "react-native";
import type { FilterSelection } from "@/kit/routes";
import figure from "@/assets/screen/Homepage/home_figure_daily.png";
import boat from "@/assets/screen/Temp/journey_2.gif";
import wordFigure from "@/assets/screen/Word/word_figure.png";
import hot from "@/assets/screen/Word/word_icon_hot.png";
import arrivals from "@/assets/screen/Word/word_icon_new.png";
import cloud from "@/assets/screen/Word/word_icon_cloud.png";
import { AreaHome } from "@/shared/area/AreaHome";
import { BannerHeader } from "@/shared/banner/BannerHeader";
import { Filter } from "@/shared/catalogue/filter/Filter";
import {
  filterSections,
  useFilteredResult,
} from "@/shared/catalogue/filter/useFilteredResult";
import {
  CompositeAdList,
  NewProductExpressList,
} from "@/shared/catalogue/sections/CompositeAdList";
import { LearnRecordList } from "@/shared/catalogue/sections/LearnRecordList";
import { PageCountdownDisplay } from "@/shared/catalogue/sections/PageCountdownDisplay";
import {
  NewArrivalList,
  ProductOverviewList,
  TopChartsList,
} from "@/shared/catalogue/sections/TitledProductList";
import { FullNeomorphismImageButton } from "@/shared/catalogue/press/FullNeomorphismImageButton";
import { VideoAd } from "@/shared/catalogue/videos/VideoAd";
import { TopSearchesList } from "@/shared/catalogue/sections/TopSearchesList";
import { ProductSectionList } from "@/shared/catalogue/shelves/ProductSectionList";
import DailyClass from "@/shared/daily/DailyClass";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { NothingHere } from "@/widgets/NothingHere";
import { Colors } from "@/widgets/theme";
import {
  banners,
  dailyWord,
  discs,
  flatBanner,
  headerBanners,
  products,
  records,
  sections,
  video,
} from "./catalogueSamples";
import { Section } from "./Section";

/**
 * Stands in where an example passes a handler but its press has nothing to do.
 */
const nothing = () => {};
const topic = { id: "word", name: "單字學習" };
/**
 * The defaults replace a missing name or imageUrl with an empty string, so each search has text in
 * both fields. A null would pass through, since defaults apply to undefined alone.
 */
const searches = products.map(({ id, name = "", imageUrl = "" }) => ({
  id,
  name,
  imageUrl,
  count: 12,
}));

/**
 * The examples vary one thing at a time. The second daily word has neither word_url nor sentence,
 * one arrivals list gets null as its contents, and one record list is empty. The adverts run with
 * 1, 2, 3 and 5 banners, and the flat banner joins the single one only. The counts serve as keys,
 * so they must differ from each other.
 */
export const CatalogueExamples = () => (
  <>
    <Section title="Area homes" isColumn>
      <FullScreenExamples />
    </Section>
    <BannerHeader title="單字學習-最新上架" themeColor={Colors.wordTheme} />
    <BannerHeader title="單字學習-最新上架" bannerIsLoading />
    <BannerHeader title="單字學習-最新上架" banners={headerBanners} />
    <DailyClass
      wordData={dailyWord}
      colorStyle={Colors.themeColor}
      figure={figure}
      floatImageStyle={{ right: 5, top: -56 }}
    />
    <DailyClass
      wordData={{ ...dailyWord, word_url: null, sentence: null }}
      colorStyle={Colors.wordTheme}
      figure={wordFigure}
      floatImageStyle={{ right: 5, top: -36 }}
    />
    <View>
      <NewArrivalList
        contents={[
          {
            topic,
            headerMoreToShow: true,
            moreProductToShow: true,
            products: products.slice(0, 2),
            cds: discs,
            banner: video,
          },
        ]}
        onHeaderShowMore={nothing}
      />
      <ProductOverviewList
        contents={[{ topic, products }]}
        themeColor={Colors.wordTheme}
      />
      <TopChartsList contents={[{ topic, products }]} />
      <NewArrivalList contents={null} />
      <FullNeomorphismImageButton
        imageSource={boat}
        accessibilityLabel="旅行"
        containerStyle={{ alignItems: "center" }}
        onPress={nothing}
      />
      <VideoAd
        videoData={[{ ...video, video_title: "怎麼記住單字" }]}
        containerStyle={{ alignItems: "center" }}
      />
      {[1, 2, 3, 5].map((count) => (
        <CompositeAdList
          key={count}
          title={`Event ${count}`}
          compositeBanners={banners(count)}
          flatBanners={count === 1 ? [flatBanner] : []}
        />
      ))}
      <CompositeAdList videoCells={[video]} />
      <NewProductExpressList contents={[video, video]} />
      <TopSearchesList contents={searches} onPress={nothing} />
      <LearnRecordList
        records={records}
        onPress={nothing}
        onLongPress={nothing}
        onShowMore={nothing}
      />
      <LearnRecordList records={[]} onPress={nothing} onLongPress={nothing} />
      <PageCountdownDisplay timeLimit="2027-12-31 23:59:59" />
    </View>
  </>
);

/** These scroll by themselves, so each gets the whole screen. */
function FullScreenExamples() {
  // One value holds both whether the modal is open and which page it shows; null means closed. The
  // button opens it at "topRank", the first two menu entries name the pages to change to, and the
  // third has a handler that sets null and so closes it.
  const [shown, setShown] = useState<"newArrival" | "topRank" | null>(null);

  // The modal's content is described even while it is closed, when shown is null, so the page
  // needs its fallback to "topRank". The new arrivals get no sections on purpose, which brings up
  // whenEmpty. On Android the back button arrives through onRequestClose, and without that handler
  // it would not close the modal.
  return (
    <>
      <NeumorphismButton
        text="An area's home"
        width={160}
        height={44}
        onPress={() => setShown("topRank")}
      />
      <Modal visible={shown !== null} onRequestClose={() => setShown(null)}>
        <View style={styles.page}>
          <AreaHome
            title="單字學習"
            renderHeader={(title) => (
              <BannerHeader title={title} banners={headerBanners} />
            )}
            menu={[
              { label: "最新上架", picture: arrivals, page: "newArrival" },
              { label: "熱門排行", picture: hot, page: "topRank" },
              { label: "Đám mây của tôi", picture: cloud, onPress: () => setShown(null) },
            ]}
            page={shown ?? "topRank"}
            onPageChange={setShown}
          >
            {shown === "topRank" ? (
              <Ranking />
            ) : (
              <ProductSectionList sections={[]} whenEmpty={<NothingHere />} />
            )}
          </AreaHome>
        </View>
      </Modal>
    </>
  );
}

/**
 * The ranking keeps its own selection. Changing to the other page puts a different component in
 * its place, so the filter starts afresh on return.
 */
function Ranking() {
  // Begins with the topic "word" chosen and marked as disabled, as in an area that is about one
  // topic.
  const [selected, setSelected] = useState<FilterSelection>({
    topic: { data: ["word"], disabled: true },
  });
  // The full sample sections go in each time, not the last result, so a wider selection can bring
  // back what a narrower one left out.
  const filtered = useFilteredResult(selected, sections, filterSections);

  // The filter is passed as an element and not as a function written in place. Such a function
  // would be a new component type on each render, and React would then mount the filter again and
  // drop its state.
  return (
    <ProductSectionList
      sections={filtered}
      showSectionHeaders
      ListHeaderComponent={<Filter selected={selected} onSelect={setSelected} />}
    />
  );
}

/**
 * Filling the modal gives the list inside a limited height, which it needs in order to scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
});
