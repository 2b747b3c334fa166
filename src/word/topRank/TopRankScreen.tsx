import { useAppSelector } from "@/kit/store";
import { AreaRanking } from "@/shared/area/AreaRanking";
import * as wordTopRank from "./state";

/** All word books, those downloaded most first. */
export const TopRankScreen = () => (
  <AreaRanking
    area="word"
    ranking={wordTopRank.source}
    forget={wordTopRank.actions.reset}
    language={useAppSelector((state) => state.wordBook.selectLanguageFilter)}
  />
);
