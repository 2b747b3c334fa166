import { useAppSelector } from "@/kit/store";
import { AreaRanking } from "@/shared/area/AreaRanking";
import { actions as wordTopRank } from "./state";

/** All word books, those downloaded most first. */
export function TopRankScreen() {
  const { isLoading, response } = useAppSelector((state) => state.wordTopRank);
  const language = useAppSelector((state) => state.wordBook.selectLanguageFilter);

  return (
    <AreaRanking
      area="word"
      load={wordTopRank.fetchData}
      forget={wordTopRank.reset}
      products={response?.products}
      isLoading={isLoading}
      language={language}
    />
  );
}
