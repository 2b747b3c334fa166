import { useAppSelector } from "@/kit/store";
import { useLoaded } from "@/kit/useLoaded";
import figure from "@/assets/screen/Word/word_figure.png";
import { AreaFrontPage } from "@/shared/area/AreaFrontPage";
import DailyClass from "@/shared/daily/DailyClass";
import * as wordBook from "@/shared/wordBooks/state";
import { Colors } from "@/widgets/theme";

/** The front page of the word area. */
export function NewArrivalScreen() {
  const home = useLoaded(wordBook.home, {});
  const dailyWord = useAppSelector((state) => state.homepage.dailyWords);

  return (
    <AreaFrontPage area="word" home={home} learnRecords={wordBook.learnRecords}>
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
