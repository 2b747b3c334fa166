import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useDay } from "@/kit/useDay";
import { useLoadInFront } from "@/kit/useLoadInFront";
import figure from "@/assets/screen/Word/word_figure.png";
import { AreaFrontPage } from "@/shared/area/AreaFrontPage";
import DailyClass from "@/shared/daily/DailyClass";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { actions as wordBook } from "@/shared/wordBooks/state";
import { Colors } from "@/widgets/theme";

/** The front page of the word area. */
export function NewArrivalScreen() {
  const dispatch = useAppDispatch();
  const { langKey } = useTranslate();
  const { response, learnRecords, isLoading } = useAppSelector((state) => state.wordBook);
  const dailyWord = useAppSelector((state) => state.homepage.dailyWords);
  const { newArrival, ...home } = response;

  const load = () => {
    dispatch(wordBook.fetchData({ lang: langKey }));
    dispatch(wordBook.fetchLearnRecords());
  };
  useLoadInFront(load, useDay(), !isLoading && Object.keys(response).length === 0);

  return (
    <AreaFrontPage
      area="word"
      home={newArrival ? { ...home, newArrival: [newArrival] } : home}
      isLoading={isLoading}
      onRetry={load}
      learnRecords={learnRecords}
    >
      {dailyWord && (
        <DailyClass
          wordData={dailyWord}
          colorStyle={Colors.wordTheme}
          figure={figure}
          floatImageStyle={{ top: -36, right: 5 }}
        />
      )}
    </AreaFrontPage>
  );
}
