import { useState } from "react";
import { goTo } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import card from "@/assets/screen/Word/word_icon_card.png";
import cloud from "@/assets/screen/Word/word_icon_cloud.png";
import country from "@/assets/screen/Word/word_icon_country.png";
import hot from "@/assets/screen/Word/word_icon_hot.png";
import arrivals from "@/assets/screen/Word/word_icon_new.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { AreaBanners } from "@/shared/area/AreaBanners";
import { AreaHome } from "@/shared/area/AreaHome";
import { LanguagePicker } from "@/shared/area/LanguagePicker";
import { openLibrary } from "@/shared/area/openLibrary";
import { useAreaPage } from "@/shared/area/useAreaPage";
import { useForgetting } from "@/shared/area/useForgetting";
import { Colors } from "@/widgets/theme";
import { actions, banners } from "../books/state";
import { NewArrivalScreen } from "./NewArrivalScreen";
import { TopRankScreen } from "./TopRankScreen";

type Page = "newArrival" | "topRank";

/** The home of the conversation area. */
export function ConversationHomePageScreen() {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const language = useAppSelector((state) => state.conversationBook.selectLanguageFilter);
  const asked = useParams<"ConversationHomePageScreen">();
  const [page, setPage] = useAreaPage<Page>(asked?.page, "newArrival");
  const [isChoosingLanguage, setIsChoosingLanguage] = useState(false);
  const chooseLanguage = translations["Conversation.Menu.SelectLanguageButton"];

  useForgetting(actions.reset);

  return (
    <>
      <AreaHome
        title={translations["Conversation.ConversationHomePageScreen.Title"]}
        renderHeader={(title) => (
          <AreaBanners banners={banners} title={title} themeColor={Colors.headerColor} />
        )}
        page={page}
        onPageChange={setPage}
        menu={[
          {
            label: translations["Conversation.Menu.NewArrivalButton"],
            picture: arrivals,
            page: "newArrival",
          },
          {
            label: translations["Conversation.Menu.TopRankButton"],
            picture: hot,
            page: "topRank",
          },
          {
            label: chooseLanguage,
            picture: country,
            onPress: () => setIsChoosingLanguage(true),
          },
          {
            label: translations["Conversation.Menu.MySentenceCardButton"],
            picture: card,
            onPress: () => goTo("MySentenceCard"),
          },
          {
            label: translations["Conversation.Menu.MyCloudButton"],
            picture: cloud,
            onPress: () => openLibrary("conversation"),
          },
        ]}
      >
        {page === "newArrival" ? <NewArrivalScreen /> : <TopRankScreen />}
      </AreaHome>
      <LanguagePicker
        isOpen={isChoosingLanguage}
        setIsOpen={setIsChoosingLanguage}
        title={chooseLanguage}
        chosen={language}
        onChoose={(chosen) => {
          dispatch(actions.updateState({ selectLanguageFilter: chosen }));
          if (chosen) setPage("topRank");
        }}
      />
    </>
  );
}
