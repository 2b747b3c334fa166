import { StyleSheet, View } from "react-native";
import { useParams } from "@/kit/useParams";
import { useLoaded } from "@/kit/useLoaded";
import { getDomainName } from "@/data/settings";
import { useTranslate } from "@/i18n/LocalizationProvider";
import HorizontalProductList from "@/shared/catalogue/products/HorizontalProductList";
import { ProductDisplayType } from "@/shared/catalogue/products/productSizes";
import { CategoryHeader } from "@/shared/catalogue/sections/CategoryHeader";
import { LogoFlagHeader } from "@/shared/catalogue/sections/LogoFlagHeader";
import { HeaderTitle } from "@/widgets/headers/HeaderTitle";
import { LoadState } from "@/widgets/LoadState";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { ScrollView } from "@/widgets/scrolling";
import { Colors, constant, PageDimensions, space } from "@/widgets/theme";
import { newestBooks } from "../books/state";
import { ExamVideoSwiper } from "./ExamVideoSwiper";

const banner = `${getDomainName()}/storage/pictures/promotions/flat/exam.jpg`;

/** The newest exam books, by what they are good for. Nothing leads here yet. */
export function ExamThemeScreen() {
  const { title } = useParams<"ExamThemeScreen">() ?? {};
  const { translations } = useTranslate();
  const answer = useLoaded(newestBooks, {});
  const books = answer.data ?? [];
  const name = translations["Exam.ExamHomePageScreen.Title"];

  const row = books.length > 0 && (
    <HorizontalProductList
      displayType={ProductDisplayType.small}
      products={books}
      themeColor={Colors.wordTheme}
    />
  );

  return (
    <View style={styles.page}>
      <HeaderTitle
        themeColor={constant.THEME_COLOR}
        title={title ? `${name}-${title}` : name}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <RemoteImage uri={banner} resizeMode="cover" style={styles.banner} />
        <LoadState of={answer} loadingStyle={styles.loading} />
        <Title text={translations["Exam.ExamTheme.SolveWalkthroughTitle"]} />
        <ExamVideoSwiper books={books} />
        <Title text={translations["Exam.ExamTheme.AllMockTestTitle"]} />
        {row}
        <Title text={translations["Exam.ExamTheme.CategoryExamTitle"]} />
        <Subtitle text={translations["Exam.ExamTheme.ReadingSubtitle"]} />
        {row}
        <Subtitle text={translations["Exam.ExamTheme.ListenSubtitle"]} />
        {row}
      </ScrollView>
    </View>
  );
}

const Title = ({ text }: { text: string }) => (
  <CategoryHeader title={text} themeColor={Colors.wordTheme} style={styles.title} />
);

const Subtitle = ({ text }: { text: string }) => (
  <LogoFlagHeader text={text} themeColor={Colors.wordTheme} style={styles.subtitle} />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
  content: { paddingBottom: space.lg },
  banner: { width: "100%", aspectRatio: 1125 / 347 },
  loading: { height: 200 },
  title: { marginTop: space.md, marginBottom: space.sm },
  subtitle: {
    marginHorizontal: PageDimensions.horizontalMargin,
    marginTop: space.sm,
    marginBottom: space.xs,
  },
});
