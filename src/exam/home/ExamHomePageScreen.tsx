import { useEffect, useEffectEvent, useState } from "react";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useDay } from "@/kit/useDay";
import { useLoadInFront } from "@/kit/useLoadInFront";
import { useParams } from "@/kit/useParams";
import start from "@/assets/screen/Exam/test_icon_test.png";
import cloud from "@/assets/screen/Word/word_icon_cloud.png";
import kinds from "@/assets/screen/Word/word_icon_country.png";
import hot from "@/assets/screen/Word/word_icon_hot.png";
import arrivals from "@/assets/screen/Word/word_icon_new.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { AreaHome } from "@/shared/area/AreaHome";
import { openLibrary } from "@/shared/area/openLibrary";
import { useAreaPage } from "@/shared/area/useAreaPage";
import { Colors } from "@/widgets/theme";
import { actions as examBook } from "../books/state";
import { MyCloudScreen } from "../cloud/MyCloudScreen";
import { NewArrivalScreen } from "../newArrival/NewArrivalScreen";
import { StartExamScreen } from "../start/StartExamScreen";
import { TopRankScreen } from "../topRank/TopRankScreen";
import { ExamKindPicker } from "./ExamKindPicker";

type Page = "newArrival" | "topRank" | "startExam" | "myCloud";

/** The home of the exam area. */
export function ExamHomePageScreen() {
  const dispatch = useAppDispatch();
  const { translations } = useTranslate();
  const { banners, isFetchingBanners } = useAppSelector((state) => state.examBook);
  const asked = useParams<"ExamHomePageScreen">();
  const [page, setPage] = useAreaPage<Page>(asked?.page, "newArrival");
  const [isChoosingKind, setIsChoosingKind] = useState(false);
  const bookParams = asked?.bookParams;

  const { loadMissing } = useHomeData();
  useEffect(() => {
    if (bookParams) dispatch(examBook.preselect(bookParams));
  }, [dispatch, bookParams]);

  return (
    <>
      <AreaHome
        title={translations["Exam.ExamHomePageScreen.Title"]}
        themeColor={Colors.headerColor}
        banners={banners}
        bannerIsLoading={isFetchingBanners}
        page={page}
        onPageChange={(next) => {
          loadMissing();
          setPage(next);
        }}
        menu={[
          {
            label: translations["Exam.Menu.NewArrivalButton"],
            picture: arrivals,
            page: "newArrival",
          },
          {
            label: translations["Exam.Menu.TopRankButton"],
            picture: hot,
            page: "topRank",
          },
          {
            label: translations["Exam.Menu.SelectExamButton"],
            picture: kinds,
            onPress: () => setIsChoosingKind(true),
          },
          {
            label: translations["Exam.Menu.StartExamButton"],
            picture: start,
            page: "startExam",
          },
          {
            label: translations["Exam.Menu.MyCloudButton"],
            picture: cloud,
            page: "myCloud",
            onPress: () => openLibrary("exam"),
          },
        ]}
      >
        {page === "newArrival" && <NewArrivalScreen onRetry={loadMissing} />}
        {page === "topRank" && <TopRankScreen />}
        {page === "startExam" && <StartExamScreen />}
        {page === "myCloud" && <MyCloudScreen />}
      </AreaHome>
      <ExamKindPicker isOpen={isChoosingKind} setIsOpen={setIsChoosingKind} />
    </>
  );
}

/** Of the whole area; its pages ask for the rest. Nothing of it stays when the area closes. */
function useHomeData() {
  const dispatch = useAppDispatch();
  const { langKey: lang } = useTranslate();
  const { home, isFetchingHome } = useAppSelector((state) => state.examBook);
  const isMissing = !isFetchingHome && Object.keys(home).length === 0;

  const load = () => {
    dispatch(examBook.fetchBanners({ lang }));
    dispatch(examBook.fetchHome({ lang }));
    dispatch(examBook.fetchLearnRecords());
  };
  useLoadInFront(load, `${lang} ${useDay()}`, isMissing);

  const leave = useEffectEvent(() => {
    dispatch(examBook.reset());
  });
  useEffect(() => () => leave(), []);

  return { loadMissing: () => isMissing && load() };
}
