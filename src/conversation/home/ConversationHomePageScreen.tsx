import { useEffect, useEffectEvent, useState } from "react";
import { goTo } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useDay } from "@/kit/useDay";
import { useLoadInFront } from "@/kit/useLoadInFront";
import { useParams } from "@/kit/useParams";
import card from "@/assets/screen/Word/word_icon_card.png";
import cloud from "@/assets/screen/Word/word_icon_cloud.png";
import country from "@/assets/screen/Word/word_icon_country.png";
import hot from "@/assets/screen/Word/word_icon_hot.png";
import arrivals from "@/assets/screen/Word/word_icon_new.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { AreaHome } from "@/shared/area/AreaHome";
import { LanguagePicker } from "@/shared/area/LanguagePicker";
import { openLibrary } from "@/shared/area/openLibrary";
import { useAreaPage } from "@/shared/area/useAreaPage";
import { Colors } from "@/widgets/theme";
import { builtInHome } from "../books/builtInHome";
import { actions as conversationBook } from "../books/state";
import { NewArrivalScreen } from "./NewArrivalScreen";
import { TopRankScreen } from "./TopRankScreen";

type Page = "newArrival" | "topRank";

/** The home of the conversation area. */
export function ConversationHomePageScreen() {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const { conversationBanners, isFetchingConversationBanners, selectLanguageFilter } =
    useAppSelector((state) => state.conversationBook);
  const asked = useParams<"ConversationHomePageScreen">();
  const [page, setPage] = useAreaPage<Page>(asked?.page, "newArrival");
  const [isChoosingLanguage, setIsChoosingLanguage] = useState(false);
  const { loadMissing } = useHomeData();
  const chooseLanguage = translations["Conversation.Menu.SelectLanguageButton"];

  return (
    <>
      <AreaHome
        title={translations["Conversation.ConversationHomePageScreen.Title"]}
        themeColor={Colors.headerColor}
        banners={conversationBanners}
        bannerIsLoading={isFetchingConversationBanners}
        page={page}
        onPageChange={(next) => {
          loadMissing();
          setPage(next);
        }}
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
        chosen={selectLanguageFilter}
        onChoose={(language) => {
          dispatch(conversationBook.updateState({ selectLanguageFilter: language }));
          if (language) setPage("topRank");
        }}
      />
    </>
  );
}

/** Of the whole area; its pages ask for the rest. Nothing of it stays when the area closes. */
function useHomeData() {
  const dispatch = useAppDispatch();
  const { langKey: lang } = useTranslate();
  const { conversationHome, isFetchingConversationHome } = useAppSelector(
    (state) => state.conversationBook,
  );
  const isMissing = !isFetchingConversationHome && conversationHome === builtInHome;

  const load = () => {
    dispatch(conversationBook.fetchConversationBanners({ lang }));
    dispatch(conversationBook.fetchConversationHome({ lang }));
    dispatch(conversationBook.fetchLearnRecords());
    dispatch(conversationBook.getPronunciations());
  };
  useLoadInFront(load, `${lang} ${useDay()}`, isMissing);

  const leave = useEffectEvent(() => {
    dispatch(conversationBook.reset());
  });
  useEffect(() => () => leave(), []);

  return { loadMissing: () => isMissing && load() };
}
