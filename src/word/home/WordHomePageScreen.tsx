import { useState } from "react";
import { goTo } from "@/kit/navigation";
import type { AreaRoutes } from "@/kit/routes";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import card from "@/assets/screen/Word/word_icon_card.png";
import cloud from "@/assets/screen/Word/word_icon_cloud.png";
import country from "@/assets/screen/Word/word_icon_country.png";
import hot from "@/assets/screen/Word/word_icon_hot.png";
import arrivals from "@/assets/screen/Word/word_icon_new.png";
import { AreaBanners } from "@/shared/area/AreaBanners";
import { AreaHome } from "@/shared/area/AreaHome";
import { LanguagePicker } from "@/shared/area/LanguagePicker";
import { openLibrary } from "@/shared/area/openLibrary";
import { useAreaPage } from "@/shared/area/useAreaPage";
import { AudioFloatButton } from "@/shared/playerButton/AudioFloatButton";
import { actions as wordBook } from "@/shared/wordBooks/state";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Colors } from "@/widgets/theme";
import { Walkthrough } from "@/widgets/walkthrough/guides";
import { useWalkthrough } from "@/widgets/walkthrough/useWalkthrough";
import { MyWordCloudScreen } from "../cloud/MyWordCloudScreen";
import { NewArrivalScreen } from "../newArrival/NewArrivalScreen";
import { banners } from "../state";
import { TopRankScreen } from "../topRank/TopRankScreen";

type Page = NonNullable<AreaRoutes["Word"]>["currentPage"];

const screens = {
  newArrival: NewArrivalScreen,
  topRank: TopRankScreen,
  myCloud: MyWordCloudScreen,
};

/** The home of the word area. */
export function WordHomePageScreen() {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const selectLanguageFilter = useAppSelector(
    (state) => state.wordBook.selectLanguageFilter,
  );
  const asked = useParams<"Word">()?.currentPage;
  const [page, setPage] = useAreaPage<Page>(asked, "newArrival");
  const [isChoosingLanguage, setIsChoosingLanguage] = useState(false);
  const PageOnView = screens[page];

  useWalkthrough(Walkthrough.wordScreen);

  return (
    <>
      <AreaHome
        title={translations["Word.WordHomePageScreen.Title"]}
        renderHeader={(title) => (
          <AreaBanners banners={banners} title={title} themeColor={Colors.wordTheme} />
        )}
        page={page}
        onPageChange={setPage}
        menu={[
          {
            label: translations["Word.Menu.NewArrivalButton"],
            picture: arrivals,
            page: "newArrival",
          },
          {
            label: translations["Word.Menu.TopRankButton"],
            picture: hot,
            page: "topRank",
          },
          {
            label: translations["Word.Menu.SelectLanguageButton"],
            picture: country,
            onPress: () => setIsChoosingLanguage(true),
          },
          {
            label: translations["Word.Menu.MyWordCardButton"],
            picture: card,
            onPress: () => goTo("MyWordsBook"),
          },
          {
            label: translations["Word.Menu.MyCloudButton"],
            picture: cloud,
            page: "myCloud",
            onPress: () => openLibrary("word"),
          },
        ]}
      >
        <PageOnView />
      </AreaHome>
      <AudioFloatButton />
      <LanguagePicker
        isOpen={isChoosingLanguage}
        setIsOpen={setIsChoosingLanguage}
        title="選擇語系"
        chosen={selectLanguageFilter}
        onChoose={(language) => {
          dispatch(wordBook.updateState({ selectLanguageFilter: language }));
          if (language) setPage("topRank");
        }}
      />
    </>
  );
}
