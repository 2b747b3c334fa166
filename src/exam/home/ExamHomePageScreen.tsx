import { useEffect, useState } from "react";
import { useAppDispatch } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import start from "@/assets/screen/Exam/test_icon_test.png";
import cloud from "@/assets/screen/Word/word_icon_cloud.png";
import kinds from "@/assets/screen/Word/word_icon_country.png";
import hot from "@/assets/screen/Word/word_icon_hot.png";
import arrivals from "@/assets/screen/Word/word_icon_new.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { AreaBanners } from "@/shared/area/AreaBanners";
import { AreaHome } from "@/shared/area/AreaHome";
import { openLibrary } from "@/shared/area/openLibrary";
import { useAreaPage } from "@/shared/area/useAreaPage";
import { useForgetting } from "@/shared/area/useForgetting";
import { Colors } from "@/widgets/theme";
import { actions, banners } from "../books/state";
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
  const asked = useParams<"ExamHomePageScreen">();
  const [page, setPage] = useAreaPage<Page>(asked?.page, "newArrival");
  const [isChoosingKind, setIsChoosingKind] = useState(false);
  const bookParams = asked?.bookParams;

  useForgetting(actions.reset);
  useEffect(() => {
    if (bookParams) dispatch(actions.preselect(bookParams));
  }, [dispatch, bookParams]);

  return (
    <>
      <AreaHome
        title={translations["Exam.ExamHomePageScreen.Title"]}
        renderHeader={(title) => (
          <AreaBanners banners={banners} title={title} themeColor={Colors.headerColor} />
        )}
        page={page}
        onPageChange={setPage}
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
        {page === "newArrival" && <NewArrivalScreen />}
        {page === "topRank" && <TopRankScreen />}
        {page === "startExam" && <StartExamScreen />}
        {page === "myCloud" && <MyCloudScreen />}
      </AreaHome>
      <ExamKindPicker isOpen={isChoosingKind} setIsOpen={setIsChoosingKind} />
    </>
  );
}
