/*
 * Gathers the groups of examples on one scrolling page. Loading this module also puts the two
 * measuring functions on the global object under "measures", which happens on import and does not
 * wait for the screen to be shown. The page hands no props to the groups, so each one brings its
 * own samples and state, and their order here is their order on the page.
 */
import { StyleSheet, View } from "react-native";
import { Header } from "@/widgets/headers/Header";
import { HeaderBack } from "@/widgets/headers/HeaderBack";
import { HeaderTitle } from "@/widgets/headers/HeaderTitle";
import { ScrollView } from "@/widgets/scrolling";
import { Colors, constant, space } from "@/widgets/theme";
import { ButtonExamples } from "./ButtonExamples";
import { CatalogueExamples } from "./CatalogueExamples";
import { ExamExamples } from "./ExamExamples";
import { HomeExamples } from "./HomeExamples";
import { HookExamples } from "./HookExamples";
import { JapaneseExamples } from "./JapaneseExamples";
import { KivExamples } from "./KivExamples";
import { LookExamples } from "./LookExamples";
import { LoaderExamples } from "./LoaderExamples";
import { MarkupExamples } from "./MarkupExamples";
import { measureRows } from "./measure";
import { measureWordBook } from "./measureWordBook";
import { ModalExamples } from "./ModalExamples";
import { OwnBookExamples } from "./OwnBookExamples";
import { PickerExamples } from "./PickerExamples";
import { PictureExamples } from "./PictureExamples";
import { SoundExamples } from "./SoundExamples";
import { VideoExamples } from "./VideoExamples";
import { WordDetailExamples } from "./WordDetailExamples";
import { WordStudyExamples } from "./WordStudyExamples";

/** For `npm run bench`. */
Object.assign(globalThis, { measures: { rows: measureRows, wordBook: measureWordBook } });

/**
 * The first header stands outside the scroll view and stays in place, while the headers inside it
 * are examples themselves, one with a long title. The groups are plain children and not rows of a
 * list, so they are mounted together and a new group adds to the cost of opening the page.
 */
export const GalleryScreen = () => (
  <View style={styles.page}>
    <Header themeColor={Colors.themeColor} title="Gallery" />
    <ScrollView contentContainerStyle={styles.content}>
      <Header
        themeColor={constant.THEME_COLOR}
        title="多益必考單字 7000：十二週完成計畫"
      />
      <HeaderTitle themeColor={constant.THEME_COLOR} title="模擬測驗-多益" />
      <HeaderBack themeColor={constant.WORD_THEME_COLOR} />
      <LookExamples />
      <ButtonExamples />
      <PickerExamples />
      <ModalExamples />
      <MarkupExamples />
      <JapaneseExamples />
      <WordDetailExamples />
      <PictureExamples />
      <LoaderExamples />
      <HookExamples />
      <SoundExamples />
      <VideoExamples />
      <HomeExamples />
      <CatalogueExamples />
      <KivExamples />
      <WordStudyExamples />
      <ExamExamples />
      <OwnBookExamples />
    </ScrollView>
  </View>
);

/**
 * The page fills the screen so that the scroll view has a limited height to scroll in. The padding
 * lets the last example be scrolled clear of the lower edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { gap: space.lg * 2, paddingBottom: space.lg * 3 },
});
